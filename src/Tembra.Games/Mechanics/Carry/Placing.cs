namespace Tembra.Games.Mechanics;

/// <summary>
/// For games that leave a dragged option where it belongs, rather than showing a picture of it there.
/// </summary>
public static class Placing
{
    /// <summary>Lets go of the option that was picked up last at a place other than its home.</summary>
    public static void SetDown(this ChallengeController game, SceneObject option, Vector2 at)
    {
        game.effectManagerInstance.PutDown(option);
        option.Position = at;
    }

    /// <summary>Puts back whatever the child still holds, before a skip moves the options itself.</summary>
    public static void EmptyHands(this ChallengeController game)
    {
        foreach (var option in game.Options)
            option.interactionObject.Require<InteractionManager>().AbandonDrag();
    }
}
