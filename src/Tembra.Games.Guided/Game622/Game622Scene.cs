using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game622;

/// <summary>In class, the child tells letters, words and numbers apart, and each one found goes into a book.</summary>
public sealed class Game622Scene()
    : GuidedScene(622, Setting.Classroom.Without("whiteboard"), new LettersAndNumbers(level: 3))
{
    /// <summary>Where the things go in the book: three on the first page, and two on the second.</summary>
    private static readonly Vector2[] Places =
    [
        new(-2.95f, 2.8f),
        new(-1.25f, 2.8f),
        new(-2.1f, 1.25f),
        new(2.1f, 2.8f),
        new(2.1f, 1.25f),
    ];

    /// <summary>
    /// The first round has one of these letters, and the fourth another, so none comes into the book twice.
    /// </summary>
    private static readonly string[] Early = ["F", "H", "K", "M"];

    public override Sprite Icon => Pictures.Books;

    protected override Line Story =>
        new("Our class is making a book. What goes in it?", "Nuestra clase va a hacer un libro. ¿Qué le ponemos?");

    protected override bool Suits(Round round, int challenge) =>
        challenge is not (1 or 4)
        || (challenge == 1) == Early.Any(letter => Lettering.Of(letter).Name == round.Right[0].Picture.Name);

    protected override void Build(Stage stage)
    {
        var frames = new Frames(
            stage,
            FrameProps.Easel,
            new() { Size = new(3.1f, 3.7f), Layout = Layout.Ground(-3.8f) }
        );
        var game = stage.Controller(new Override_GP_Game_622_ChallengeController { greenFrame = frames.Green });
        stage.LeadsByHand(game, frames);
        stage.RocksHint(game.InfiniteWiggle);
        stage.Standing(ReadingArt.EmptyBook(Hue.Blue), new Vector2(0, 0.1f), size: 8.25f, order: -10);
        stage.Gathers(
            round => stage.Prop(Print(round.Right.Choice.Picture), Places[round.Index], order: 30),
            Sounds.Star
        );
    }

    /// <summary>Letters, words and numbers are equally high.</summary>
    private static Sprite Print(Sprite text) => text.Fitted(3, 1.5f);
}
