/*
 * Runs a game in which coconuts are shared between two baskets to make the number a monkey asks
 * for. Suits chooses the number for each challenge, and Build gives the controller the table, a
 * hidden sign and the pictures for it. The last round gets its own words, which ask for a
 * different way from the one on the sign. Right answers and the ending are acted out by the
 * monkey.
 */
using Tembra.Games.Challenge.Sets.Coconuts;

namespace Tembra.Games.Challenge.Game310;

/// <summary>
/// By the lagoon, a monkey asks for so many coconuts in two baskets, and at last for the same number another way.
/// </summary>
public sealed class Game310Scene()
    : ChallengeScene(310, Setting.Lagoon.Without("sun"), new NumberPairs(level: 1, Pictures.Coconut))
{
    /// <summary>
    /// Limit for each side of the table, and also how many pictures the sign has to choose from.
    /// </summary>
    private const int PerSide = 5;
    private const int MadeTwice = 6;

    private static readonly Vector2 Sign = new(5.45f, 2.9f);

    private static readonly Line AnotherWay = new(
        "The sign shows one way. This time, make it a different way.",
        "El letrero muestra una manera. Esta vez, hazlo de otra manera."
    );

    public override Sprite Icon => Pictures.Coconut;

    protected override Character Host => Character.Sovi;

    protected override Line Story => new("This monkey is hungry for coconuts!", "¡Este mono quiere comer cocos!");

    /// <summary>
    /// Early challenges ask for their number plus 2, so the first asks for 3. From the remembered
    /// challenge on, it is 6.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        CoconutTable.Whole(round)
        == (challenge < Game310_OverrideScript.RememberedChallenge ? challenge + 2 : MadeTwice);

    protected override void Build(Stage stage)
    {
        var table = new CoconutTable(stage, PerSide, Holders.SpeechBubble, new Vector2(0.3f, 2.7f), () => new());
        var sign = stage.Prop(stage.Furniture.Board(236, 140), Sign, order: -9).HeldUp(stage).Hidden();
        // The sign has a picture 0.7 to either side of its centre. The amounts start at one
        // coconut, so the picture for n coconuts is at index n - 1.
        var game = new Game310_OverrideScript
        {
            table = table,
            sign = sign,
            sides =
            [
                .. ((float[])[-0.7f, 0.7f]).Select(x => stage.Prop(Amount(1), Sign + x * Vector2.UnitX, parent: sign)),
            ],
            amounts = [.. Enumerable.Range(1, PerSide).Select(Amount)],
        };
        table.Write(game);

        var last = stage.Rounds[^1];
        Steps.Together([last.Question.Speech, last.Prompt.Speech]).Say(AnotherWay);
        // The words for a failed try are replaced here, while the question and the prompt above
        // only gain a line.
        last.FailedPrompt.Speech.Clear()
            .Say(new Line("You made it that way before.", "Así lo hiciste antes.") + AnotherWay);

        var monkey = stage.Prop(
            Pictures.Monkey.Sprite.WithPivot(0.5f, 0.03f),
            new Vector2(-2.4f, 0.2f),
            size: 2.1f,
            order: -6
        );
        monkey.Picture().FlipX = true;
        stage.Every(round => round.Correct.Before).Play(monkey, Motions.Hop);
        stage.Every(round => round.Correct.After).Sound(Sounds.Munch).Play(monkey, Motions.Wobble).Wait(0.6);

        // A child of the monkey, so it moves along with it. It stays hidden until the number and
        // the sign fade at the end.
        var treat = stage.Prop(Pictures.Coconut, new Vector2(-2, 0.75f), size: 0.65f, monkey, order: -5).Hidden();
        stage.Ending.Before.Fade(table.number, 0).Fade(sign, 0).Show(treat).Sound(Sounds.Munch);
    }

    /// <summary>
    /// Two in a row, so five coconuts make rows of 2, 2 and 1.
    /// </summary>
    private static Sprite Amount(int coconuts) =>
        Mounting.Resized(Groups.Rows(Pictures.Coconut, coconuts, perRow: 2), 0.52f);
}
