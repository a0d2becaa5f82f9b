using Tembra.Games.Guided.Framed;

namespace Tembra.Games.Guided.Game622;

/// <summary>The frames are yellow, then purple, then red. The answer to challenge 1 dips as under a finger.</summary>
public sealed class Override_GP_Game_622_ChallengeController : ThreeFramesController
{
    public required Sprite YellowSprite;
    public required Sprite PurpleSprite;
    public required Sprite RedSprite;

    protected override IReadOnlyList<Sprite> ChallengeFrames => [YellowSprite, PurpleSprite, RedSprite];
    public override PlayRules PlayRules { get; } = PlayRules.HandLed with { Cheer = Cheer.Sound | Cheer.Reward };
    protected override bool AnswerStopsWiggle => false;

    protected override void OnAnswer(Answer answer)
    {
        // The option's own script has dipped it already in a game with the press effect.
        if (answer.Challenge == 1 && !effectManagerInstance.isMouseOverEffect)
            StartRoutine(() => VisualEffetManager.MouseOverEffect(answer.Object));
        base.OnAnswer(answer);
    }
}
