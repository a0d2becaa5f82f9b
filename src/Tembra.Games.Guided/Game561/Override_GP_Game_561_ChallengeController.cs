using Tembra.Games.Guided.Framed;

namespace Tembra.Games.Guided.Game561;

/// <summary>Frames in yellow, purple and red. Signals bring in the big option and play the demonstration.</summary>
public sealed class Override_GP_Game_561_ChallengeController : ThreeFramesController
{
    public required Sprite YellowSprite;
    public required Sprite PurpleSprite;
    public required Sprite RedSprite;

    public override PlayRules PlayRules { get; } =
        PlayRules.HandLed with
        {
            Demonstration = Demonstration.Jumps,
            DemoOption = 1,
            Mouths = Mouths.BySignal,
            Cheer = Cheer.Sound | Cheer.Reward,
        };

    protected override IReadOnlyList<Sprite> ChallengeFrames => [YellowSprite, PurpleSprite, RedSprite];
    protected override bool AnswerStopsWiggle => false;

    public void DemoAnswerPlay()
    {
        StartRoutine(() => VisualEffetManager.MouseOverEffect(OptionObject(demoAnswerId)));
        CheckForCorrectAnswer(demoAnswerId);
    }
}
