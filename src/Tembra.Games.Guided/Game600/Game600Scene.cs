/*
 * Builds five sums of ten and some more under a night sky, and a rocket that gains light and flies
 * off at the end. Two rows of stars, the sum and its answer share one parent, which the controller
 * fades in before a question and out after a right answer or a skip. They are made once and get
 * new pictures for each challenge. The second row has a parent of its own, so that the controller
 * can show as many of its stars as the sum adds.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Guided.Sets.Given;
using Tembra.Games.Sets.Launches;
using Tembra.Games.Sets.NumberSentences;

namespace Tembra.Games.Guided.Game600;

/// <summary>
/// On the moon, the child adds some stars to ten, and every sum gives an alien's rocket more light to fly by.
/// </summary>
public sealed class Game600Scene()
    : GuidedScene(600, Setting.Moon.Without("dish", "crystals"), new AddingToTwenty(level: 4, Pictures.Star, Sums))
{
    /// <summary>
    /// Stars in a row, and the first number of each sum.
    /// </summary>
    private const int Row = 10;
    private const float StarSize = 0.9f;
    private const float SumLevel = 0.55f;

    private static readonly Sprite Starlight = Drawn.Sprite(
        "starlight",
        s => s.Glow(0, 0, 130, Paints.Lemon.Light(0.4f).Alpha(0.8f)),
        Posture.Floats
    );

    /// <summary>
    /// The second number may not exceed Row, as the lower row has no more stars to show. The
    /// lesson, the star counts and the written sums are all taken from here.
    /// </summary>
    private static readonly (int, int)[] Sums = [(Row, 2), (Row, 1), (Row, 5), (Row, 4), (Row, 8)];

    public override Sprite Icon => Pictures.Alien;

    protected override Line Story =>
        new("The alien's rocket needs starlight to fly!", "¡El cohete del extraterrestre vuela con luz de estrellas!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        var sky = new SceneObject("Stars and sum", stage.Play);
        // Nothing but the second row may go in here: the controller counts the children in order
        // and turns off those beyond the sum's second number.
        var more = new SceneObject("More stars", sky);
        var board = stage.Board(620, 140, new Vector2(0, SumLevel), parent: sky, order: -9);
        stage.Board(790, 190, new Vector2(0, 2.75f), parent: sky, order: -9, on: board);
        var gap = stage.Prop(Choices.Gap, new Vector2(2.1f, SumLevel), parent: sky);
        var game = stage.Controller(
            new Override_GP_Game_600_ChallengeController
            {
                oppObjects = stage.Each(PicturesOf),
                activeStars = [.. Sums.Select(sum => sum.Item2)],
                topstars = Stars(stage, sky, level: 3.25f),
                bottomstars = Stars(stage, more, level: 2.25f),
                topEquation = stage.Prop(Choices.Gap, new Vector2(-0.85f, SumLevel), parent: sky),
                topAnswer = stage.Prop(Choices.Gap, gap.Position, parent: sky, order: 1),
                fadeMaterial = sky,
                parentStarObj = more,
            }
        );
        stage.Options(
            new()
            {
                On = Holders.Stone,
                Size = new(2.8f, 2.4f),
                Layout = Layout.Ground(-3.6f, width: 9.6f),
            }
        );
        stage.RevealsOneByOne(game);
        stage
            .Rounds[0]
            .Question.Before.Signal(() => game.InfiniteWiggleObject(stage.Rounds[0].Right.Object), "ready the hint");
        stage.RocksHint(game.InfiniteWiggleObject);
        stage.PointsOutAfterHint(game.WiggleObject);
        foreach (var round in stage.Rounds)
        {
            // The same answer card serves all rounds, so it has to be hidden again before each one
            // and is faded in when the gap is filled.
            round.Prepare(() => game.topAnswer.Unseen());
            round.FillsGap(() => game.FadeInObjectGiven(game.topAnswer), at: gap);
        }
        // The fade also sets the number of stars shown, so they are right before they can be seen.
        stage.Every(round => round.Question.Before).Signal(game.FadeInMaterial).Sound(Sounds.Sparkle);
        stage.Every(round => round.Correct.After).Signal(game.FadeOutMaterial);
        // The wait outlasts the controller's fade of 0.35 seconds, so the old sum is gone before
        // the next one takes its place.
        stage.Every(round => round.Skip.After).Signal(game.FadeOutMaterial).Wait(0.4);
        var rocket = stage.RocketAt(new Vector2(6.4f, -0.1f), size: 2);
        // The bubble and the starlight are children of the rocket, and so fly along when it moves
        // at the end.
        stage.Prop(
            Holders.Bubble.With(Pictures.Alien),
            rocket.Position + new Vector2(0, 1.05f),
            0.62f,
            rocket,
            order: -11
        );
        stage.Grows(
            stage.Prop(Starlight, rocket.Position + Vector2.UnitY, size: 3.4f, rocket, order: -14),
            Sounds.Magic
        );
        stage
            .Ending.Before.Show(stage.Flame(rocket))
            .Sound(Sounds.Rocket)
            .Move(rocket, new Vector2(0.5f, 1.2f), seconds: 3);
        // Sorted by value, the answers 12, 11, 15, 14 and 18 stand as 11, 12, 14, 15 and 18.
        stage.Reunites(
            stage.Rounds.OrderBy(round => round.Right.Choice.Value).Select(round => round.Answer),
            level: -3.6f
        );
    }

    /// <summary>
    /// Centres the row on 0 and parts it into two fives: places 4 and 5 lie at -0.55 and 0.55, so
    /// 1.1 apart instead of 0.9.
    /// </summary>
    private static SceneObject[] Stars(Stage stage, SceneObject parent, float level) =>
        [
            .. Enumerable
                .Range(0, Row)
                .Select(place =>
                    stage.Prop(
                        Pictures.Star,
                        new Vector2(StarSize * (place - 4.5f) + (place < Row / 2 ? -0.1f : 0.1f), level),
                        StarSize,
                        parent
                    )
                ),
        ];

    private static GP_Game_600_Objects PicturesOf(StagedRound round)
    {
        // The third round has index 2 and takes (10, 5), which gives the text "10 + 5 =" and a
        // card with 15.
        var (first, second) = Sums[round.Index];
        return new(
            Star(Hue.Orange),
            Star(round.Number % 2 == 0 ? Hue.Purple : Hue.Blue),
            Lettering.Of($"{first} + {second} =", size: 84),
            NumberSentence.Card(first + second, Hue.Green, size: 1.5f)
        );

        static Sprite Star(Hue hue) => Shapes.Star.In(hue).Fitted(StarSize, StarSize);
    }
}
