/*
 * Turns a challenge number into a round of play: Ask looks up that round's picture, question and
 * explanation, and splits the three shared Answers into one right choice and two wrong ones. The
 * same index runs through Answers and Offers, so OptionNamedIn can tell from a caption which
 * answer is being offered, and a book can be matched to its story by its place.
 */
namespace Tembra.Games.Challenge.Game624;

/// <summary>Questions that are all answered in the same way: with Rabbit's story, Bear's story, or both.</summary>
internal static class WhichStory
{
    /// <summary>In the order in which they lie and are named.</summary>
    public static readonly Choice[] Answers =
    [
        Answer(0, Cards.Picture(Actor.Rabbit.Portrait, Hue.Red)),
        Answer(1, Cards.Picture(Actor.Bear.Portrait, Hue.Purple)),
        Answer(2, Cards.Picture(Groups.Line(Actor.Rabbit.Portrait, Actor.Bear.Portrait), Hue.Blue)),
    ];

    /// <summary>What is said of each answer, once the question has been asked.</summary>
    public static readonly Line[] Offers =
    [
        new("The story about Rabbit?", "¿En el cuento de Coneja?"),
        new("The story about Bear?", "¿En el cuento de Oso?"),
        new("Or both?", "¿O en los dos?"),
    ];

    /// <summary>
    /// Must stay below Offers: static fields are set in the order in which they are written, so
    /// above it this would join an array that is still null.
    /// </summary>
    public static readonly Line Choices = new Line("Which?", "¿En cuál?") + Line.Join(Offers);

    public static readonly Line LookItUp = new(
        "You can tap a book to look for the answer.",
        "Puedes tocar un libro para buscar la respuesta."
    );

    private static readonly Line NotQuite = new("Not quite.", "Esa no es.");

    /// <summary>By round.</summary>
    private static readonly (Thing Picture, int Answer, Line Question, Line Explanation)[] Questions =
    [
        (
            Pictures.Umbrella,
            0,
            new("Which story has an umbrella in it?", "¿En qué cuento hay un paraguas?"),
            new("Frog brought Rabbit an umbrella.", "Rana le trajo un paraguas a Coneja.")
        ),
        (
            Pictures.Flute,
            1,
            new("Which story has a flute in it?", "¿En qué cuento alguien toca la flauta?"),
            new("Owl played the flute for Bear.", "Búho tocó la flauta para Oso.")
        ),
        (
            Pictures.Heart,
            2,
            new("Which story has a friend who helps?", "¿En qué cuento alguien recibe ayuda?"),
            new("Frog helped Rabbit, and Owl helped Bear.", "Rana ayudó a Coneja y Búho ayudó a Oso.")
        ),
        (
            Pictures.Moon,
            1,
            new("Which story happens at night?", "¿En qué cuento es de noche?"),
            new("Bear could not sleep at night.", "Oso no podía dormir de noche.")
        ),
        (
            Pictures.Rain,
            0,
            new("Which story has rain in it?", "¿En qué cuento llueve?"),
            new("It rained on Rabbit's picnic.", "Llovió durante el paseo de Coneja.")
        ),
    ];

    /// <summary>The place of the answer that a sentence offers, if any.</summary>
    public static int? OptionNamedIn(CaptionPhrase sentence, Language language) =>
        Array.FindIndex(Offers, offer => offer[language] == sentence.Text.Trim()) is >= 0 and var place ? place : null;

    public static Round Ask(int challenge)
    {
        // Challenges count from 1 and the table from 0: challenge 3 reads Questions[2], the heart,
        // whose answer 2 stands for both stories. A number outside 1 to 5 throws.
        var (picture, answer, question, explanation) = Questions[challenge - 1];
        // Except keeps the order of Answers, so for answer 1 the wrong choices are those at 0 and
        // 2. All come from the one shared array, which lets a round's right choice be compared
        // with an entry of Answers.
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

    /// <summary>
    /// Reads out the question and its three offers again, where the reminder of the other
    /// challenges points to the books.
    /// </summary>
    private static Line ThinkAgain(Line question) =>
        new Line("Think again.", "Piensa.") + question + Line.Join(Offers) + Patter.TapIt;

    private static Choice Answer(int place, Sprite picture) => new(place, picture, Line.Empty);
}
