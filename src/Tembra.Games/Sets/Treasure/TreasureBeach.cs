/*
 * Builds the props of the beach and writes what happens in each round. The constructor comes
 * first, then a controller is made from the finished beach and copies its props and section
 * starts, and then Direct ties that controller to the button, the star, the rounds and the ending.
 * The arrays of sections and rows go by round, while DropAreas and Holes go by place in the row,
 * and the two share their indexes.
 */
using Tembra.Games.Sets.Holes;

namespace Tembra.Games.Sets.Treasure;

/// <summary>
/// The lagoon of the treasure games: a chest, a row of holes in the sand, a star that helps and the gold button.
/// </summary>
public sealed class TreasureBeach
{
    public static readonly Line Story = new(
        "We found a treasure chest in the sand!",
        "¡Encontramos un cofre del tesoro en la arena!"
    );

    private const float HoleStep = 1.3f;
    private const float HoleLevel = -1.3f;
    private const float MatLevel = -3.1f;
    private const float TreasureSize = 1.4f;
    private const float BuriedSize = 1.15f;
    private static readonly Vector2 ChestPlace = new(-3.8f, -3.8f);
    private static readonly Vector2 StarPlace = new(0, 3.1f);
    private static readonly Line PressGold = new(
        "Press the gold button when you are done.",
        "Toca el botón dorado cuando termines."
    );

    private readonly Stage stage;

    public TreasureBeach(Stage stage)
    {
        this.stage = stage;
        stage.SetsRulesForHoles();
        stage.HowToPlay = new("Drag a treasure into every hole.", "Arrastra un tesoro a cada hoyo.");
        DropAreas =
        [
            .. Layout
                .Row(HoleLevel, HoleStep * MakeAPattern.Length)
                .Places(MakeAPattern.Length, 0)
                .Select(at => stage.Prop(SeaArt.SandHole, at, order: -5).TakingCopies()),
        ];
        // Each hole hangs under the drop area of the same index, so the order from left to right
        // carries over to the turns and the kept rows.
        Holes = Array.ConvertAll(DropAreas, area => new SceneObject("Hole", area));
        // The ratio is 1.15 / 1.4, about 0.82, so a buried treasure is a little smaller than the
        // one on the tray.
        Treasure = stage.CopyTemplate(new Game_183_PlacedTresureInt(), BuriedSize / TreasureSize);
        Poof = stage.PoofTemplate();
        var mat = stage.Prop(stage.Furniture.Tray(540, 150), new Vector2(1.5f, MatLevel), order: -8);
        // The tray and the holes make way at the ending, where the kept rows and the coins appear.
        foreach (var thing in (SceneObject[])[mat, .. DropAreas])
            stage.Ending.Before.Fade(thing, 0);
        Chest = stage
            .Prop(TreasureArt.ClosedChest, ChestPlace)
            .Add(new Animator { States = TreasureArt.Lid, BlendTime = 0.01f });
        // Stays hidden until the controller's OpenChest switches it on for a second.
        Puffs = Fx.Sparkle.CreateHidden(stage.Play).Owner;
        Puffs.Position = ChestPlace + Vector2.UnitY * 1.3f;
        Fountain = new SceneObject("Fountain of coins", stage.Play)
        {
            Position = new Vector2(ChestPlace.X + 0.5f, -2.6f),
        };
        // A hidden template. The controller clones it under the fountain and switches each clone
        // on.
        Coin = stage.Prop(Pictures.Coin, Fountain.Position, size: 1, order: 30).Hidden();
        Coin.Add(new RigidBody { GravityScale = 3 });

        // The button hangs on a carriage and the carriage on this rail. The controller looks for
        // the animator exactly two parents above the button, so a level added or removed here
        // breaks MoveButton.
        var rail = new SceneObject("Rail of the button", stage.Play) { Position = new Vector2(6.6f, 0.9f) };
        Button = stage
            .Prop(TreasureArt.GoldButton, rail.Position, size: 1.7f, new SceneObject("Carriage", rail))
            .Touchable()
            .Hidden()
            .Add(new SwitchedButton());
        rail.Add(new Animator { States = TreasureArt.ButtonMoves, BlendTime = 0.01f });

        Rows = stage.Each(round =>
            stage.OfferKinds(
                round,
                Layout.Row(MatLevel, width: 6, x: 1.5f),
                () => new Game_183_InteractionManager(),
                TreasureSize
            )
        );
        ButtonPrompts = stage.Each(round => Saying(round, PressGold));
        // Ends in IncorrectAnswerFinished, whereas the prompts and examples end in PromptFinished
        // and so give the turn back without counting as an answer.
        WrongAnswers = stage.Each(round => round.Section("wrong answer", game => game.IncorrectAnswerFinished));
        Examples = stage.Each(round => round.Section("example", game => game.PromptFinished));
    }

    public SceneObject Host => stage.Cast.Host.Owner;
    public SceneObject[] DropAreas { get; }
    public SceneObject[] Holes { get; }
    public SceneObject Treasure { get; }
    public SceneObject Poof { get; }
    public Animator Chest { get; }
    public SceneObject Puffs { get; }
    public SceneObject Fountain { get; }
    public SceneObject Coin { get; }
    public SwitchedButton Button { get; }

    // By round.
    public StagedOption[][] Rows { get; }
    public Section[] ButtonPrompts { get; }
    public Section[] WrongAnswers { get; }
    public Section[] Examples { get; }
    /// <summary>
    /// Gathered from the rounds at each reading, unlike the arrays above, which the constructor
    /// fills once.
    /// </summary>
    public Section[] RightAnswers => stage.Each(round => round.Correct);

    /// <summary>A section after which it is the child's turn again.</summary>
    public static Section Saying(StagedRound round, Line line)
    {
        var section = round.Section("instruction", game => game.PromptFinished);
        section.Speech.Say(line);
        return section;
    }

    /// <summary>
    /// Wires the controller, and writes the rounds from the given one on, in which the child works alone.
    /// </summary>
    public void Direct(Game_183_ChallengeController game, int firstFreeRound)
    {
        Button.Tapped = game.OnGoldButtonClick;
        // Opens the chest for the first round, since StartChallenge does so only from the second
        // round on.
        stage.Intro.After.Signal(game.OpenChest).Wait(0.8);
        // The wait of 0.4 seconds matches the length of the lid's clip, so the coins fly once the
        // chest stands open.
        stage.Ending.Before.Signal(game.OpenChest).Wait(0.4).Signal(game.SpawnEndGameObject).Sound(Sounds.Coin);
        KeepRows(game);
        // The holes hop one after another, 0.18 seconds apart, each with the counting sound of its
        // place, starting at 1.
        foreach (var (index, hole) in Holes.Index())
            stage
                .Every(round => round.Correct.Before)
                .Play(hole, Motions.Hop)
                .Sound(Sounds.Count(index + 1))
                .Wait(0.18);

        var star = stage.Prop(Controls.GoldStar, StarPlace, size: 1.7f).Touchable().Animated(Motions.Sway).Hidden();
        // The star is out of use until a wrong answer has shown it and switched its collider on.
        star.Require<Collider>().Enabled = false;
        star.Add(new Game_183_StarPanelInteraction());
        stage.Every(round => round.Question.Before).Hide(star);
        stage.Ending.Before.Hide(star);
        // Rounds count from 1 here, so a value of 3 skips the first two. The skipped rounds get no
        // star, example or turns from this loop.
        foreach (var round in stage.Rounds.Skip(firstFreeRound - 1))
        {
            // The card shows the first right answer of the lesson, though the controller accepts
            // other rows that repeat.
            var example = stage
                .Prop(
                    Cards.Blank(Hue.Yellow, 760, 130).With(round.Lesson.Right[0].Picture),
                    new Vector2(0, 1.3f),
                    parent: round.Group
                )
                .Hidden();
            // The order matters: the flag is set first, because ActivateStarPanelCollider leaves
            // the collider off without it.
            WrongAnswers[round.Index]
                .Speech.Say(round.Lesson.Hint)
                .Signal(() => game.SetWrongPromptPlayedStatus(true))
                .Show(star)
                .Signal(() => game.ActivateStarPanelCollider(star))
                .Say(new("Tap the star to see one.", "Toca la estrella para ver uno."));
            // Reached by a tap on the star, which makes the controller jump to the start of this
            // section.
            Examples[round.Index].Speech.Show(example).Play(example, Motions.PopIn).Say(round.Lesson.Reminder);
            round.Correct.Before.Hide(example).Hide(star);

            var handIn = Move.Tap(Button.Owner);
            // One drag for each hole, from left to right. Only the drag to the last hole comes
            // with a misplacing, and Zip stops at the shorter of the two lists.
            foreach (var (option, hole) in Rows[round.Index].Zip(Holes))
                round.Turns.Add(
                    new Turn(Move.Drag(option.Object, hole), hole == Holes[^1] ? round.Misplacing(option, hole) : null)
                    {
                        HandIn = handIn,
                    }
                );
            round.Turns.Add(Pressing());
        }
    }

    /// <summary>
    /// The tap has to wait for both conditions: the button may still be sliding in, or the game may
    /// not be ready for an answer.
    /// </summary>
    public Turn Pressing() =>
        new(Move.Tap(Button.Owner)) { When = () => Button.interactable && ((IGameCourse)stage.Game).AwaitsAnswer };

    /// <summary>
    /// The last rows that the child has made up, each of other treasures, lie beside the chest at the farewell.
    /// </summary>
    private void KeepRows(Game_183_ChallengeController game)
    {
        const int kept = 3;
        const float size = 0.86f;
        // Sorting and dropping repeats makes the key depend on the kinds alone, so A B A B and B A
        // B A both give "A B".
        static string Kinds(StagedRound round) =>
            string.Join(' ', round.Row().Select(kind => $"{kind}").Order().Distinct());

        // Reversed first, so DistinctBy keeps the latest round of each set of kinds. AsEnumerable
        // selects the LINQ Reverse, which leaves the order of stage.Rounds alone.
        var last = stage.Rounds.AsEnumerable().Reverse().DistinctBy(Kinds).Take(kept);
        foreach (var (line, round) in last.Index())
        {
            var row = new SceneObject("Row made up", stage.Play).Hidden();
            SpriteRenderer[] treasures =
            [
                .. round
                    .Row()
                    .Select(
                        (kind, place) =>
                            stage
                                .Standing(kind, new Vector2(0.93f * place - 2, 1.02f * line - 3.85f), size, row)
                                .Picture()
                    ),
            ];
            // The row is laid out with the lesson's kinds and gets the child's own pictures here.
            // The copies must still lie in the holes at this point, so it has to run before the
            // controller's PackUp clears them.
            round.Correct.After.Signal(
                () =>
                {
                    foreach (var (hole, treasure) in treasures.Index())
                        treasure.Sprite = game.CopyIn(hole).Figure().Picture().Sprite?.OnItsFeet().Fitted(size, size);
                },
                "remember the row"
            );
            stage.Ending.Before.Show(row);
        }
    }
}
