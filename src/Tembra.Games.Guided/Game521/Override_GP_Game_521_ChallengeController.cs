using Tembra.Games.Guided.Framed;

namespace Tembra.Games.Guided.Game521;

/// <summary>The second option rocks whenever challenge 2 waits for the child, and every skip is passed.</summary>
public sealed class Override_GP_Game_521_ChallengeController : QuietFrameController
{
    /// <summary>By challenge.</summary>
    public required IReadOnlyList<Sprite> FrameSprites;
    public required Sprite GreenFrameSprite;

    public override PlayRules PlayRules { get; } =
        PlayRules.QuietFrame with
        {
            Demonstration = Demonstration.Jumps,
            DemoOption = 0,
            ExtraCorrectDelay = 0.5,
            ThirdWrongAnswer = GiveUpRule.TimedOut,
            RaisesMusicForDemonstration = false,
            SkipIsSuccess = true,
            SkipFadeTime = 0.75,
            SkipDelay = 0.85,
        };

    protected override Sprite RightFrame => GreenFrameSprite;
    protected override double SwellTime => 0.2;

    public void WiggleOption(int SeqId)
    {
        Wiggles.StopAll();
        OptionWiggle(SeqId);
    }

    protected override int? HintOption(int challenge) => challenge == HintedChallenge ? 1 : null;

    protected override void RevealOptions()
    {
        FadeAllOptions(0);
        SwitchFrames(FrameSprites[ChallengeId - 1]);
        ReturnToSize(0);
    }

    protected override void OnSkip(int challenge) => isChallengeTimeOut = false;
}
