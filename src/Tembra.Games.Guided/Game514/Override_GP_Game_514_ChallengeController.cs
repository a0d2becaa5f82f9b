using Tembra.Games.Sets.SideBySide;

namespace Tembra.Games.Guided.Game514;

/// <summary>Two options with a picture between them, which comes and goes with each challenge.</summary>
public sealed class Override_GP_Game_514_ChallengeController : SideBySideController
{
    private const double OptionFadeTime = 0.4;

    private const double MiddleFadeTime = 0.5;

    public required SceneObject middleObj;

    public void FadeMiddleOptions(bool status) => Fade(middleObj, status ? 1 : 0, MiddleFadeTime);

    public void FadeOutCorrectAndMiddleObject()
    {
        FadeMiddleOptions(false);
        foreach (var option in Options.Where(option => option.IsCorrect))
        {
            Fade(option.interactionObject, 0, OptionFadeTime);
            FrameOf(option).Owner.Active = false;
        }
    }

    protected override void OnAnswerSeen(int challenge) => FadeMiddleOptions(false);
}
