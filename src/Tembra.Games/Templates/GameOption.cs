namespace Tembra.Games.Templates;

/// <summary>The option script of a game whose options need its own controller, or a rule beyond the usual.</summary>
public class GameOption<TGame> : InteractionManager
    where TGame : ChallengeController
{
    /// <summary>Whether this option is tapped or dragged, where that differs from the game's kind or changes.</summary>
    public GameCategory? optionType;

    /// <summary>Makes the object a button, such as the arrow of a book: a tap does this and is no answer.</summary>
    public Action<TGame>? instead;

    protected TGame Game => (TGame)challengeControllerInstance;

    protected override bool IsDraggable =>
        instead is null && (optionType is { } type ? type == GameCategory.DragDrop : base.IsDraggable);

    /// <summary>Whether an object counts as something that the option was dropped on.</summary>
    protected virtual bool CountsAsDropZone(SceneObject other) => other.Get<InteractionManager>() is null;

    public override void Tap()
    {
        if (instead is null)
        {
            base.Tap();
            return;
        }
        PlayPressEffect();
        instead(Game);
    }

    protected override SceneObject? FindDropZone() =>
        base.FindDropZone() is { } zone && CountsAsDropZone(zone) ? zone : null;
}
