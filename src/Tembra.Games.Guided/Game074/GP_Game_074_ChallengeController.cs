using Tembra.Games.Sets.MiddlePictures;

namespace Tembra.Games.Guided.Game074;

/// <summary>A tap game with a middle picture, in which the wrong options only dim once the right one is found.</summary>
public sealed class GP_Game_074_ChallengeController : MiddlePictureController
{
    protected override bool FadesMiddleByItself => false;
    public override PlayRules PlayRules { get; } =
        PlayRules.Card with
        {
            Cheer = Cheer.Plain,
            Reset = Reset.None,
            SkipFadeTime = 0.5,
        };

    protected override void OnChallengeStarting(int challenge)
    {
        FadeOptions(_ => true, FadeSpeed, 1);
        base.OnChallengeStarting(challenge);
    }

    protected override void FadeRemainingOptions(Answer answer) =>
        FadeOptions(option => !option.IsCorrect, FadeSpeed, effectManagerInstance.fadeValue);
}
