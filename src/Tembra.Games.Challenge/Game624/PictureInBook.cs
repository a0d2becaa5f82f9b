namespace Tembra.Games.Challenge.Game624;

/// <summary>
/// Whoever takes the framed picture to the book that it is from, or the book to the picture, has told the story. Any other
/// book opens for her to look.
/// </summary>
/// <param name="books">In the order of their stories among the answers.</param>
internal sealed class PictureInBook(StagedRound round, SceneObject picture, SceneObject[] books) : Component
{
    protected override void OnUpdate()
    {
        if (
            !Pointer.WentUp
            || !StaticGameValues.CanClickGameOptions
            || !picture.IsActive
            || Array.FindIndex(books, book => IsPulled(picture, book) || IsPulled(book, picture))
                is not (>= 0 and var story)
        )
            return;
        if (round.Right.Choice == WhichStory.Both || round.Right.Choice == WhichStory.Answers[story])
            round.Options[story].Object.Require<InteractionManager>().Tap();
        else
            books[story].Require<Game_624_Red_PurpleBookInteraction>().Tap();
    }

    private static bool IsPulled(SceneObject thing, SceneObject onto) =>
        thing.Picture().Bounds.Contains(Pointer.PressedAt) && onto.Picture().Bounds.Contains(Pointer.Position);
}
