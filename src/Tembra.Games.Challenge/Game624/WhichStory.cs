namespace Tembra.Games.Challenge.Game624;

/// <summary>Questions that are all answered in the same way: with Rabbit's story, Bear's story, or both.</summary>
internal static class WhichStory
{
    /// <summary>In the order in which they lie and are named.</summary>
    public static readonly Choice[] Answers =
    [
        Answer(Cards.Picture(Actor.Rabbit.Portrait, Hue.Red)),
        Answer(Cards.Picture(Actor.Bear.Portrait, Hue.Purple)),
        Answer(Cards.Picture(Groups.Line(Actor.Rabbit.Portrait, Actor.Bear.Portrait), Hue.Blue)),
    ];

    public static Choice Both => Answers[^1];

    /// <summary>What is said of each answer, once the question has been asked.</summary>
    public static readonly Line[] Offers =
    [
        new("The story about Rabbit?", "¿En el cuento de Coneja?"),
        new("The story about Bear?", "¿En el cuento de Oso?"),
        new("Or both?", "¿O en los dos?"),
    ];

    public static readonly Line Choices = new Line("Which?", "¿En cuál?") + Line.Join(Offers);

    public static readonly Line LookItUp = new(
        "You can tap a book to look for the answer.",
        "Puedes tocar un libro para buscar la respuesta."
    );

    private static readonly Line NotQuite = new("Not quite.", "Esa no es.");

    /// <summary>Each book shows on this page whatever is asked for and can be pointed at.</summary>
    private const int PageOfAll = 2;

    /// <summary>It is over all the pictures up to that page.</summary>
    private static readonly Bounds NightSky = Bounds.Around(new(0, 1), new(2.1f, 1));

    /// <summary>By round.</summary>
    private static readonly (Thing Picture, int Answer, Bounds? Place, Line Question, Line Explanation)[] Questions =
    [
        (
            Pictures.Umbrella,
            0,
            At(0, 0.8f),
            new("Which story has an umbrella in it?", "¿En qué cuento hay un paraguas?"),
            new("Frog brought Rabbit an umbrella.", "Rana le trajo un paraguas a Coneja.")
        ),
        (
            Pictures.Flute,
            1,
            At(-0.65f, -0.05f),
            new("Which story has a flute in it?", "¿En qué cuento alguien toca la flauta?"),
            new("Owl played the flute for Bear.", "Búho tocó la flauta para Oso.")
        ),
        (
            Pictures.Heart,
            2,
            null,
            new("Which story has a friend who helps?", "¿En qué cuento alguien recibe ayuda?"),
            new("Frog helped Rabbit, and Owl helped Bear.", "Rana ayudó a Coneja y Búho ayudó a Oso.")
        ),
        (
            Pictures.Moon,
            1,
            NightSky,
            new("Which story happens at night?", "¿Qué cuento pasa de noche?"),
            new("Bear could not sleep at night.", "Oso no podía dormir de noche.")
        ),
        (
            Pictures.Rain,
            0,
            At(0, 1.3f),
            new("Which story has rain in it?", "¿En qué cuento llueve?"),
            new("It rained on Rabbit's picnic.", "Llovió durante el paseo de Coneja.")
        ),
    ];

    /// <summary>Whether the thing that a round asks for is seen there, from the middle of a left page.</summary>
    public static bool IsSeen(int challenge, int book, int page, Vector2 at) =>
        Questions[challenge - 1] is { Place: { } place } question
        && question.Answer == book
        && (page == PageOfAll || (place == NightSky && page < PageOfAll))
        && place.Contains(at);

    /// <summary>The place of the answer that a sentence offers, if any.</summary>
    public static int? OptionNamedIn(CaptionPhrase sentence, Language language) =>
        Array.FindIndex(Offers, offer => offer[language] == sentence.Text.Trim()) is >= 0 and var place ? place : null;

    public static Round Ask(int challenge)
    {
        var (picture, answer, _, question, explanation) = Questions[challenge - 1];
        return new()
        {
            Question = question,
            Hint = LookItUp,
            Explanation = explanation,
            Reminder =
                NotQuite
                + (challenge == Game_624_ChallangeController.SelfPromptingChallenge ? ThinkAgain(question) : LookItUp),
            Shown = [picture],
            Right = [Answers[answer]],
            Wrong = [.. Answers.Except([Answers[answer]])],
        };
    }

    private static Bounds At(float x, float y) => Bounds.Around(new(x, y), new(1.1f));

    private static Line ThinkAgain(Line question) =>
        new Line("Think again.", "Piensa.") + question + Line.Join(Offers) + Patter.TapIt;

    private static Choice Answer(Sprite picture) => new(picture, picture, Line.Empty);
}
