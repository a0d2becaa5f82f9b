/*
 * Sets up rounds in which tubs of different sizes are dragged to a row of plates, each tub having
 * one plate of its own. Adapted turns a row of sizes into the wording and the ordered right
 * choices, and Build gives each choice a waiting place, a plate and a hidden filled plate that
 * replaces the tub. A tub's place in the row, counted from the flag, ties all of these together:
 * it indexes Rows, Homes, the plates and the targets that the controller reads. Keep these orders
 * in step when changing any of them.
 */
using Tembra.Games.Kit.Pieces;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Game386.Game_386ChallengeController;

namespace Tembra.Games.Challenge.Game386;

/// <summary>On the ice, the child lines up tubs of ice cream on a stall by their size, starting at the flag.</summary>
public sealed class Game386Scene()
    : ChallengeScene(
        386,
        Setting.Ice,
        new BigAndSmall(level: 2, new Thing(Topic.Food, "tub", "el helado", Kitchen.IceCreamTub(Hue.Pink)))
    )
{
    private const float Ground = -1.5f;
    private const float Counter = Ground + Stall.Counter;
    private const float Front = -3.75f;
    private const float PlateWidth = 1.7f;

    /// <summary>By round: the sizes of the tubs, from the flag on.</summary>
    private static readonly float[][] Rows =
    [
        [2.2f, 1.6f, 1],
        [1, 1.6f, 2.2f],
        [2.2f, 1.8f, 1.4f, 1],
        [1, 1.4f, 1.8f, 2.2f],
        [2.1f, 1.75f, 1.45f, 1.15f],
    ];

    /// <summary>By round: where each of them waits, counted from the left.</summary>
    private static readonly int[][] Homes =
    [
        [1, 2, 0],
        [2, 0, 1],
        [2, 0, 3, 1],
        [1, 3, 0, 2],
        [3, 1, 0, 2],
    ];

    private static readonly Thing[] Customers = [Pictures.Seal, Pictures.Penguin, Pictures.Fox];

    private static readonly Sprite Plate = Composed.Drawn(
        "plate for a tub",
        136,
        136,
        s => s.Bold(Oval(0, 56, 62, 10), 0xC9CFDC, 3)
    );

    public override Sprite Icon => Kitchen.IceCreamTub(Hue.Green);

    protected override Line Story =>
        new("The ice cream stand is about to open!", "¡El puesto de helados está por abrir!");

    protected override Round Adapted(Round round, int challenge)
    {
        var sizes = Rows[challenge - 1];
        // The first two sizes alone decide the direction, so a row has to rise or fall all the way
        // and must not start with two equal sizes. 2.2 before 1.6 reads as biggest to smallest, 1
        // before 1.6 as smallest to biggest.
        var (order, first) =
            sizes[0] > sizes[1]
                ? (
                    new Line("from biggest to smallest", "del más grande al más pequeño"),
                    new Line("The biggest goes next to the flag.", "El más grande va junto a la bandera.")
                )
                : (
                    new Line("from smallest to biggest", "del más pequeño al más grande"),
                    new Line("The smallest goes next to the flag.", "El más pequeño va junto a la bandera.")
                );
        return round with
        {
            Question = new Line($"Line them up {order.English}.", $"Ordena los helados {order.Spanish}.") + first,
            Hint = new("Look at the tubs that are left.", "Mira los helados que quedan."),
            Compares = false,
            Explanation = new($"They go {order.English}!", $"¡Van {order.Spanish}!"),
            Reminder = first,
            Right =
            [
                .. sizes.Select(
                    (size, place) =>
                        new Choice(
                            size,
                            Kitchen.IceCreamTub(Hue.At(challenge + 2 * place)).Fitted(size, size),
                            Patter.TryAgain
                        )
                ),
            ],
        };
    }

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        // The customers repeat when there are more rounds than customers: the round with index 3
        // gets the seal again.
        stage.Reunites(round => Customers[round.Index % Customers.Length], Front, step: 2.8f, size: 2);
        stage.Controller(new Game_386ChallengeController());
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.HowToPlay = new("Drag each tub to its plate.", "Arrastra cada helado a su plato.");
        stage.Prop(Stall.In(Hue.Pink), new Vector2(0, Ground), order: -9).Scale = new Vector2(1.15f, 1);
        var wiggle = new AnimationClip(TubWiggle, 0.6f).Rotate("", (0, 0), (0.15f, 10), (0.4f, -10), (0.6f, 0));

        foreach (var round in stage.Rounds)
        {
            round.ShowsOwnAnswer = true;
            var (tubs, wrong) = (round.Lesson.Right, round.Correction(Patter.TryAgain));
            // A wrong drop starts in the section called wrong. Once a right drop has been counted,
            // that section jumps here, where the hint speaks of the tubs that are left. HasBegun
            // is handed over as a function, so it is asked during play and not while the stage is
            // built.
            var nextOne = round.Section("wrong answer after a right one", game => game.IncorrectAnswerFinished);
            nextOne.Speech.Say(Patter.TryAgain + round.Lesson.Hint);
            wrong.Before.GoTo(nextOne, when: HasBegun);
            round.StillToDo = _ => round.Lesson.Hint;
            // Plate 0 is the one by the flag. Three plates stand at x = -1.45, 0.5 and 2.45, and
            // the flag 1.5 to the left of the first, at -2.95.
            var plates = tubs.Select(
                    (_, place) =>
                        stage.DropZone(
                            new Vector2(0.5f + Across(place, tubs.Count, 1.95f), Counter + 0.75f),
                            Plate,
                            PlateWidth,
                            round.Group
                        )
                )
                .ToList();
            stage.Standing(
                Pictures.Flag,
                new Vector2(plates[0].Position.X - 1.5f, Counter),
                size: 1.1f,
                round.Group,
                order: -6
            );
            foreach (var (place, choice) in tubs.Index())
            {
                var picture = choice.Picture;
                // Homes gives the waiting place of the tub that belongs on this plate, so each of
                // its rows must hold every number from 0 to count - 1 once. In the first round the
                // biggest tub has place 1 of 3 and waits in the middle, at x = 0. The height rests
                // a tub on Front, but a small one is raised: a tub 1 high has its centre 0.65
                // above Front, not 0.5.
                var home = new Vector2(
                    Across(Homes[round.Index][place], tubs.Count, 2.5f),
                    Front + Math.Max(picture.Size.Y / 2, 0.65f)
                );
                var tub = stage
                    .Prop(picture, home, parent: round.Group)
                    .AsOption(new Game_386InteractionManager())
                    .Animated(null, wiggle)
                    .Unseen();
                stage
                    .Prop(Props.Shadow(), home - Vector2.UnitY * picture.Size.Y * 0.45f, picture.Size.X, tub, order: -1)
                    .Add(new FadesWith { Leader = tub.Picture() });
                // A yellow outline 0.25 taller than the tub and behind it, so that only a rim
                // shows. Game_386InteractionManager finds it as the highlight and lights it while
                // the tub is carried.
                stage
                    .Prop(picture.Silhouette(Palette.Yellow), home, picture.Size.Y + 0.25f, tub, order: -2)
                    .AsHighlight();
                var filled = Filled(stage, picture, plates[place], round);
                var option = round.Offer(tub, choice, isRight: true);
                option.DropsOn(plates, plates[place], filled, wrong);
                // The controller's FilledTarget uses the option's own index to pick from this
                // list, so entry 0 has to be the plate by the flag, entry 1 the next, and so on,
                // whatever order DropsOn leaves.
                option.Record.targetObjData =
                [
                    .. option.Record.targetObjData.OrderBy(target => plates.IndexOf(target.targetObject!)),
                ];
                // The tubs add their steps in the order of the loop, so a skipped round fills its
                // plates one after the other from the flag on.
                round.Skip.Before.Hide(tub).Show(filled).Sound(Sounds.Drop).Wait(0.4);
                // Only the first tub gets a wrong move as well, to the last plate. Rows have at
                // least three sizes, so that is never its own plate.
                round.Turns.Add(
                    new Turn(Move.Drag(tub, plates[place]), place == 0 ? Move.Drag(tub, plates[^1]) : null)
                );
            }
        }

        // From then on the first tub lies next to the flag.
        bool HasBegun() => stage.Game.correctAnsGivenForCurrentChallenge > 0;
    }

    /// <summary>
    /// Spreads the places evenly around 0. With a count of 4 and a step of 2.5 they are -3.75,
    /// -1.25, 1.25 and 3.75.
    /// </summary>
    private static float Across(int place, int count, float step) => (place - (count - 1) / 2f) * step;

    /// <summary>A tub on its plate, with a tick, a cherry and a sparkle.</summary>
    private static SceneObject Filled(Stage stage, Sprite tub, SceneObject plate, StagedRound round)
    {
        // Takes the plate's x but its own y, half the tub's height above the counter, so that tubs
        // of every size stand on the same line. The controller finds the tick and the sparkle in
        // here by name, so both must stay parts of this object.
        var filled = new SceneObject("Filled plate", round.Group)
        {
            Position = plate.Position with { Y = Counter + tub.Size.Y / 2 },
        };
        stage.Prop(tub, filled.Position, parent: filled);
        stage.Prop(Controls.Tick, filled.Position with { Y = Counter - 0.6f }, size: 0.6f, filled);
        stage.Prop(
            Pictures.Cherries,
            filled.Position + Vector2.UnitY * tub.Size.Y * 0.55f,
            size: 0.3f * tub.Size.Y,
            filled,
            order: 1
        );
        // The sparkle is switched on already, but stays unseen as long as the filled plate around
        // it is hidden. Showing the plate is then enough to start it.
        Fx.Sparkle.CreateHidden(filled).Owner.Named(Game_386ChallengeController.Sparkle).Active = true;
        return filled.Hidden();
    }
}
