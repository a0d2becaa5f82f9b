namespace Tembra.Games.Challenge.Sets.LetterBooks;

/// <summary>Tells a child who has fetched the book, and pauses over it, what to do with it next.</summary>
public sealed class BookHelp : Component
{
    private static readonly Line PutItAway = new(
        "Press the green button to put the book away.",
        "Toca el botón verde para guardar el libro."
    );

    private readonly ChallengeController game;
    private readonly Section help;

    public BookHelp(Stage stage, LetterBook book)
    {
        game = stage.Game;
        help = stage.Saying("how to turn the page", BookStaging.TurnByArrow + Patter.PressGreen, game.PauseTimeline);
        var opening = stage.Saying("how to open the book", BookStaging.OpenIt + Patter.PressGreen, game.PauseTimeline);
        var closing = stage.Saying("how to put the book away", PutItAway, game.PauseTimeline);
        help.Before.GoTo(opening, when: () => book.Page == 0)
            .GoTo(closing, when: () => BookRounds.IsFound(game.ChallengeId, book.Page));
    }

    /// <summary>The book lies in front, and waits to be touched.</summary>
    public required Func<bool> IsAwaited { get; init; }

    public void Say() => game.JumpToSpecificTime(help.Start);

    protected override void OnUpdate()
    {
        if (IsAwaited() && game.IdleTime > game.Rules.firstPromptDuration)
            Say();
    }
}
