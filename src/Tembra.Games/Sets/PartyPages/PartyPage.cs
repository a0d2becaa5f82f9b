namespace Tembra.Games.Sets.PartyPages;

/// <summary>A picture of the party, on which three friends stand with what they have brought.</summary>
public static class PartyPage
{
    private const float FriendStep = 2.5f;

    public static Sprite Of(StagedRound round) =>
        Mounting.Compose(Fairground.PartySheet, round.Lesson.Shown[0], 0.86f, new Vector2(0, -0.25f));

    /// <summary>Where the friend stands who is asked for.</summary>
    /// <param name="page">The middle of the page.</param>
    public static Bounds AnswerOn(Vector2 page, StagedRound round) =>
        Bounds.Around(
            page + Vector2.UnitX * FriendStep * (round.Index % WhoHasWhat.Friends - 1),
            new Vector2(FriendStep)
        );
}
