using Tembra.Games.Sets.MiddlePictures;
using Tembra.Games.Sets.TwoSides;

namespace Tembra.Games.Guided.Game068;

/// <summary>A card game with a middle picture, between two things that change at challenges 2 and 3.</summary>
public sealed class GP_Game_068_ChallengeController : MiddlePictureController
{
    public required SceneObject leftObj;
    public required SceneObject rightObj;

    public override PlayRules PlayRules { get; } = PlayRules.Card with { DemoOption = 0 };

    protected override bool FadesMiddleByItself => false;

    public override void FadeInAllOptions()
    {
        base.FadeInAllOptions();
        SideFrames.Turn(ChallengeId, leftObj, rightObj);
    }

    protected override void OnCorrect(Answer answer) => FadeOutMiddleOption();

    protected override void OnAnswerSeen(int challenge)
    {
        if (effectManagerInstance.shouldAllOptionsFadeInSkip)
            FadeOutMiddleOption();
    }
}
