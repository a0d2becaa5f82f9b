namespace Tembra.Games.Challenge.Game258;

/// <summary>An option whose tap may be one half of a two-tap answer.</summary>
public sealed class Game_258_InteractionManagerOverride : InteractionManager
{
    public override void Tap()
    {
        var (game, handler) = (
            challengeControllerInstance,
            challengeControllerInstance.Owner.Require<Game_258_DoubleAnswerHandler>()
        );
        if (!handler.Awaits(Owner) || !StaticGameValues.CanClickGameOptions)
        {
            base.Tap();
            return;
        }
        handler.SubmitAnswer(sequanceId);
        game.PauseTimeline();

        // A prompt that this tap has cut short will never start the idle clock again.
        game.promptOnce = false;
        if (!game.challengeCompleted)
            game.WaitForAnswer();
    }
}
