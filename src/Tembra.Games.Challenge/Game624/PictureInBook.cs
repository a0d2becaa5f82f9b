namespace Tembra.Games.Challenge.Game624;

/// <summary>
/// Whoever takes the framed picture to the book that it is from, or the book to the picture, has told the story. Any other
/// book opens for her to look.
/// </summary>
/// <param name="books">In the order of their stories among the answers.</param>
internal sealed class PictureInBook(StagedRound round, SceneObject picture, SceneObject[] books) : Component
{
    /// <summary>She may bring both books at once.</summary>
    protected override void OnUpdate()
    {
        if (!picture.IsActive)
            return;
        foreach (var touch in Pointer.Lifted)
            if (
                StaticGameValues.CanClickGameOptions
                && Array.FindIndex(books, book => IsPulled(touch, picture, book) || IsPulled(touch, book, picture))
                    is >= 0
                        and var story
            )
                Tell(story);
    }

    private void Tell(int story)
    {
        if (round.Right.Choice == WhichStory.Both || round.Right.Choice == WhichStory.Answers[story])
            round.Options[story].Object.Require<InteractionManager>().Tap();
        else
            books[story].Require<Game_624_Red_PurpleBookInteraction>().Tap();
    }

    private static bool IsPulled(Touch touch, SceneObject thing, SceneObject onto) =>
        thing.Picture().Bounds.Contains(Camera.StageToWorld(touch.PressedAt))
        && onto.Picture().Bounds.Contains(Camera.StageToWorld(touch.StagePosition));
}
