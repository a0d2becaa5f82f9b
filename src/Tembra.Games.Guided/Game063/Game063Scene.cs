/*
 * Stages a counting game around one table and one salad bowl. LayOut sets out each round's fruits
 * and also queues what happens once that round is solved: they hop into the bowl. Build makes the
 * counting prompts and the questions first, because the controller takes their start times, and
 * then hands both to each round together with its fruits. At the end the shelf and the bowl fade,
 * and Salad paints a filled bowl for each round.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Guided.Sets.FruitCounting;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game063;

/// <summary>In the kitchen, the child counts the four fruits on the table and tells how many are of one kind.</summary>
public sealed class Game063Scene() : GuidedScene(63, Setting.Kitchen, new PartOfAGroup(level: 1))
{
    /// <summary>
    /// The height on which the table, the bowl, the fruits and the final salads are all placed, so
    /// they move together when it changes.
    /// </summary>
    private const float TableTop = -1.5f;
    private const float FruitSize = 1.6f;
    private const float SmallFruitSize = 1.1f;
    /// <summary>
    /// Shared by the answer plates and the shelf under them; changing one without the other would
    /// leave the plates floating.
    /// </summary>
    private const float PlateLevel = 1.2f;

    private const double HopTime = 0.7;

    private static readonly Vector2 BowlPlace = new(-3.1f, TableTop);

    /// <summary>In one row beside the salad bowl, which would part them otherwise than by kind.</summary>
    private static readonly float[] Places = [-0.6f, 1, 2.6f, 4.2f];

    /// <summary>
    /// Used twice: it stands on the table during play, and Salad paints it again in front of the
    /// fruits.
    /// </summary>
    private static readonly Sprite Bowl = Drawn.Sprite(
        "salad bowl",
        s =>
        {
            s.Bold(Curve("M-98-96Q-90 0-36 2H36Q90 0 98-96Z"), Paints.Timber, 10);
            s.Line("M-88-58H88", Paints.Linen, 10);
            s.Bold(Box(-106, -106, 212, 22, 10), Paints.Timber.Light(0.3f), 3);
        }
    );

    public override Sprite Icon => Pictures.Banana;

    protected override Line Story =>
        new("Every fruit salad needs four fruits!", "¡Cada ensalada de frutas lleva cuatro frutas!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Rounds[0].Group.Active = true;
        stage.Prop(stage.Furniture.Table(780, 170).WithPivot(0.5f, 0.93f), new Vector2(0, TableTop), order: -8);
        var bowl = stage.Standing(Bowl, BowlPlace, size: 3.3f, order: 20);
        stage.Options(
            new()
            {
                On = Holders.Plate,
                Layout = Layout.Ground(PlateLevel, width: 9.8f),
                Size = new(2.3f),
            }
        );

        var asking = stage.Each(round => stage.AskAfterActivity(round));
        var prompts = stage.Each(round => round.Section("count prompt"));
        var game = stage.Controller(
            new Game_GP063_FruitInteraction
            {
                characterAudio = stage.Rig.Voice,
                numberAudioClips = stage.SpokenNumbers(Game_GP063_FruitInteraction.Fruits),
                numberSprites = Badges.UpTo(Game_GP063_FruitInteraction.Fruits),
                propmtTimings = [.. prompts.Select(section => section.Start)],
                continueTimings = [.. asking.Select(section => section.Start)],
            }
        );
        // An empty shelf over the fruit would only puzzle a child who is counting.
        var shelf = stage.Shelf(820, new Vector2(0, PlateLevel), order: -8).Hidden();
        // The shelf starts hidden, appears just before a round asks its question, and is hidden
        // again before the next round's question part, so the counting happens without it.
        stage.Every(round => round.Question.Before).Hide(shelf);
        foreach (var round in stage.Rounds)
            stage.CountsFirst(round, LayOut(stage, round), prompts[round.Index], asking[round.Index]);
        Steps.Together(asking.Select(section => section.Before)).Show(shelf);

        stage.Ending.Before.Fade(shelf, 0).Fade(bowl, 0);
        stage.Reunites(Salad, TableTop, step: 1.85f, size: 1.75f);
    }

    private static Sprite Salad(StagedRound round)
    {
        // Spells the quantities out one fruit at a time, so three of one kind and one of another
        // give four entries. The lesson's own order is kept here, even for rounds that LayOut
        // reverses.
        Thing[] fruits = [.. round.Lesson.Quantities.SelectMany(kind => Enumerable.Repeat(kind.Thing, kind.Count))];
        return Composed.Painted(
            $"salad of {string.Join(", ", fruits.Select(fruit => fruit.Sprite.Name))}",
            212,
            196,
            canvas =>
            {
                // Places 0 to 3 give centres at -63, -21, 21 and 63. With a width of 84 the fruits
                // overlap by half and reach from -105 to 105, just inside the canvas width of 212.
                foreach (var (place, fruit) in fruits.Index())
                    canvas.DrawFitted(fruit, Composed.Around(42 * place - 63, -44, 84, 84));
                // Painted last, so that the fruits seem to sit inside the bowl.
                canvas.DrawFitted(Bowl, Composed.Around(0, 40, 212, 116));
            }
        );
    }

    private static SceneObject[] LayOut(Stage stage, StagedRound round)
    {
        // Even rounds start with the other end of the list: three of A and one of B lie as AAAB in
        // an odd round, but as BAAA in an even one.
        var kinds = round.Number % 2 == 0 ? round.Lesson.Quantities.Reverse() : round.Lesson.Quantities;
        var afterwards = round.Solved.After;
        // Zip stops at the shorter side, so a fifth fruit would get no place and silently be left
        // out. Filling the array runs the lambda once per fruit, which is also what queues the
        // hops.
        SceneObject[] fruits =
        [
            .. kinds
                .SelectMany(kind => Enumerable.Repeat(kind.Thing, kind.Count))
                .Zip(
                    Places,
                    (fruit, x) =>
                    {
                        var size = fruit == Pictures.Strawberry || fruit == Pictures.Lemon ? SmallFruitSize : FruitSize;
                        // The lowest painted point, measured from the fruit's centre. Subtracting
                        // it below lets fruits of different outlines rest on one line: a foot of
                        // -0.7 puts the centre at -0.85.
                        var foot = fruit.Sprite.Fitted(size, size).PaintedBounds.Min.Y;
                        var shadow = stage.Prop(
                            Props.Shadow((int)(64 * size)),
                            new Vector2(x, TableTop),
                            parent: round.Group,
                            order: -7
                        );
                        var thing = stage.Fruit(round, fruit, new Vector2(x, TableTop - 0.05f - foot), size);
                        // The places average 1.8, so the row's offsets of -2.4 to 2.4 shrink to
                        // about -0.62 to 0.62, and the fruits keep their order within the bowl.
                        var inBowl = BowlPlace + new Vector2(0.26f * (x - Places.Average()), 1.9f);
                        afterwards.Fade(shadow, 0).Move(thing, inBowl, HopTime, hop: 1);
                        return thing;
                    }
                ),
        ];
        // Stays after the array, whose filling queues the hops; one sound serves them all, and the
        // wait lasts 1.4 seconds.
        afterwards.Sound(Sounds.Drop).Wait(2 * HopTime);
        return fruits;
    }
}
