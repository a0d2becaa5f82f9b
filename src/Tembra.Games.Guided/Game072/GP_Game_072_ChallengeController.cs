using Tembra.Games.Sets.MiddlePictures;

namespace Tembra.Games.Guided.Game072;

/// <summary>A card game whose middle picture is faded in and out by the timeline.</summary>
public sealed class GP_Game_072_ChallengeController : MiddlePictureController
{
    public override PlayRules PlayRules { get; } = PlayRules.Card with { DemoOption = 1 };
    protected override bool FadesMiddleByItself => false;

    public void ChangeMouth() => SwitchToSecondMouthResolver();

    public override void IntroFinished()
    {
        base.IntroFinished();
        FadeOutMiddleOption();
    }

    protected override void OnAnswerSeen(int challenge)
    {
        if (effectManagerInstance.shouldAllOptionsFadeInSkip)
            FadeOutMiddleOption();
    }
}
