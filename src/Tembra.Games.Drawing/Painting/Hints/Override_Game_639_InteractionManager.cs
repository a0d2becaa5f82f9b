namespace Tembra.Games.Drawing.Painting.Hints;

/// <summary>
/// The helper of a <see cref="HintObjectController"/>. After a tap it rests until the hint has been spoken.
/// </summary>
public sealed class Override_Game_639_InteractionManager : InteractionManager
{
    protected override bool TakesTap => StaticGameValues.CanClickGameOptions;

    protected override void SubmitTap()
    {
        var game = (HintObjectController)challengeControllerInstance;
        Owner.Require<Collider>().Enabled = false;
        game.PlayHintPrompt();
        game.FadeInHints();
    }
}
