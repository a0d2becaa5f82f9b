/*
 * Stages season questions among farm animals, and one sorting round in which four season cards are
 * dragged under four trees and checked with a green button. Build makes the trees, their
 * containers, the button and the spoken sections first, because the controller takes them or their
 * start times. The cards are offered after that, and the herd and avatar are signalled to leave
 * before sorting. Trees, containers and season cards are indexed by place in the year, while
 * Waiting translates a card's waiting position into that place.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Games.Challenge.Game578.Override_Game_578_ChallengeController;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Challenge.Game578;

/// <summary>
/// Among animals the child answers questions about the seasons, and then gives four trees their seasons.
/// </summary>
public sealed class Game578Scene() : ChallengeScene(578, Setting.Hills, new Seasons(level: 4))
{
    /// <summary>
    /// Containers are made 0.15 larger than this, so a card fits inside with a small rim.
    /// </summary>
    private const float CardSize = 1.75f;
    /// <summary>
    /// Column and the reunions at the end share this spacing, so trees, cards and the things above
    /// them line up.
    /// </summary>
    private const float Apart = 2.5f;
    private const float TreeLine = 0.2f;

    /// <summary>The seasons as they wait, each by its place in the year.</summary>
    private static readonly int[] Waiting = [1, 0, 3, 2];

    private static Sprite Glow =>
        Drawn.Sprite("container glow", s => s.Flat(Forms.Box(-82, -82, 164, 164, 26), Paints.Lemon));

    private static Sprite Knoll =>
        Drawn.Sprite(
            "knoll",
            s =>
                s.Fade(
                    Forms.Curve("M-640 110Q-520-44-300-46H300Q520-44 640 110Z"),
                    Paints.Grass,
                    Paints.Grass,
                    Paints.Grass.Alpha(0)
                )
        );

    public override Sprite Icon => SeasonTrees.Year[2];

    protected override Line Story =>
        new("The animals live here all year long!", "¡Los animales viven aquí todo el año!");

    /// <summary>
    /// Only the sorting round is rewritten. Its right answers become all four season cards, which
    /// OfferSeasons picks by season number.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge != SortingChallenge
            ? round
            : round with
            {
                Question = new("Which season does each tree show?", "¿Qué estación muestra cada árbol?"),
                Hint = new("Look at the blossoms, the leaves and the snow.", "Mira las flores, las hojas y la nieve."),
                Explanation = new("Spring, summer, fall, winter.", "Primavera, verano, otoño, invierno."),
                Reminder = new(
                    "Look at the blossoms, the leaves and the snow.",
                    "Mira las flores, las hojas y la nieve."
                ),
                Right = WhichSeason.SeasonCards(Language),
            };

    protected override void Build(Stage stage)
    {
        // Challenge numbers start at 1 and the list at 0, hence the subtraction.
        var sorting = stage.Rounds[SortingChallenge - 1];
        // The sorting round is left out because OfferSeasons gives it draggable cards instead of
        // clouds.
        stage.Options(
            new()
            {
                On = Holders.Cloud,
                Size = new(3.1f, 2.4f),
                Layout = Layout.Arc(1.7f, rise: 0.6f),
                Motion = Motions.Bob,
                Input = () => new Override_Game_578_InteractionManager(),
                In = round => round != sorting,
            }
        );

        var orchard = new SceneObject("Trees", stage.Play).Hidden();
        SceneObject[] trees =
        [
            .. SeasonTrees.Year.Select(
                (tree, season) =>
                    stage.Prop(tree, new Vector2(Column(season), TreeLine), size: 2.9f, orchard, order: -9).Unseen()
            ),
        ];
        // One container per tree in the same order, so containers[season] lies under the tree of
        // that season.
        SceneObject[] containers = [.. trees.Select(tree => Container(stage, sorting, tree))];
        var button = GreenButton(stage);
        // Both sections must exist before the controller is made, as it takes their start times.
        var (ready, wrong) = (
            sorting.Section("press green", game => game.PromptFinished),
            sorting.Correction(Patter.TryAgain)
        );
        // Answers and prompts are listed by waiting position, not by season. Waiting begins with
        // 1, 0, so option 0 belongs to containers[1] and option 1 to containers[0].
        var game = stage.Controller(
            new Override_Game_578_ChallengeController
            {
                opp5Questions = orchard,
                opp5QuestionsChild =
                [
                    .. trees,
                    stage.Prop(Knoll, new Vector2(0, TreeLine), parent: orchard, order: -10).Unseen(),
                ],
                answerData = [.. Waiting.Select((season, option) => new AnswerData(containers[season], option))],
                seasonPromptTime = [.. Waiting.Select(season => Naming(sorting, season).Start)],
                greenButtonTime = ready.Start,
                incorrectAnswerTime = wrong.Start,
                greenButton = new(button, new Poof(button.Position, size: 1.4f), Sounds.Poof),
                fadeInOutMaterial = new(stage.Cast.AvatarFront, stage.Cast.AvatarSide),
            }
        );
        stage.Keyboard = new Override_Game_578_KeyboardAccessibilityManagerGenericScript
        {
            game578ContainerManger = new([.. containers.Select(ContainerScript.In<Game_578_ContainerScript>)]),
        };

        OfferSeasons(stage, sorting, containers, button);
        var herd = Herd(stage);
        // The animals and the avatar leave once the round before sorting is solved. That index
        // needs SortingChallenge to be at least 2.
        stage.Rounds[SortingChallenge - 2].Correct.After.Signal(game.FadeOutAvatar).Fade(herd, 0);
        sorting.Question.Before.Hide(herd).Signal(game.FadeInAvatar);
        sorting.Question.Speech.Say(
            new Line("Drag each season under its tree.", "Arrastra cada estación debajo de su árbol.")
        );
        ready.Speech.Signal(game.BeckonToButton).Say(Patter.PressGreen);
        // The explanation names spring, summer, fall and winter in the order of the trees, so each
        // can be picked out as it is named.
        sorting.Solved.Speech.PicksOut(trees, sorting.Lesson.Explanation);
        sorting.Correct.After.Signal(game.FadeoutOpp5);
        // Trees and season cards are reunited in two rows with the same step, the cards one unit
        // lower, so each card belongs to the tree above it.
        stage.Reunites(SeasonTrees.Year, level: -0.2f, step: Apart, size: 2.6f);
        stage.Reunites(sorting.Lesson.Right.Select(season => season.Picture), level: -1.2f, step: Apart, size: 1.5f);
        // Each thing hangs above the tree of its season.
        foreach (var things in stage.Rounds.SkipLast(1).GroupBy(SeasonOf))
            stage.Exhibits(
                things.Select(round => round.Answer),
                middle: new Vector2(Column(things.Key), 3.4f),
                step: 1.24f
            );
        // Show and Fade undo the earlier Hide and fade-out. The target position is worked out
        // while the stage is built, so the herd goes to a fixed spot 0.75 lower, at once.
        stage
            .Ending.Before.Show(herd)
            .Fade(herd, 1)
            .Move(herd, herd.Position - Vector2.UnitY * 0.75f, seconds: 0)
            .Sound(Sounds.Moo);
    }

    /// <summary>The place in the year of the season that a round tells of.</summary>
    private static int SeasonOf(StagedRound round) =>
        SeasonOrder
            .Year.ToList()
            .FindIndex(season =>
                round.Lesson.Explanation.English.Contains(season.Name.English, StringComparison.OrdinalIgnoreCase)
            );

    /// <summary>
    /// Centres four columns on zero: places 0 to 3 give -3.75, -1.25, 1.25 and 3.75.
    /// </summary>
    private static float Column(int place) => Apart * (place - 1.5f);

    /// <summary>
    /// Adds a section that speaks one season's name and reports to PromptFinished at its end. The
    /// controller receives its start time.
    /// </summary>
    private static Section Naming(StagedRound round, int season)
    {
        var (name, section) = (SeasonOrder.Year[season].Name, round.Section("season", game => game.PromptFinished));
        section.Speech.Say(Says($"{name.English}.", $"{name.Spanish}."));
        return section;
    }

    /// <summary>
    /// Sits 1.15 below its tree and belongs to the round's group, whereas the tree belongs to the
    /// orchard.
    /// </summary>
    private static SceneObject Container(Stage stage, StagedRound round, SceneObject tree)
    {
        var container = stage.DropZone(
            tree.Position - Vector2.UnitY * 1.15f,
            size: CardSize + 0.15f,
            parent: round.Group
        );
        // As a child of the container, the glow goes wherever the container goes.
        stage.Prop(Glow, container.Position, parent: container, order: -6).AsHighlight();
        return container;
    }

    private static SceneObject GreenButton(Stage stage)
    {
        var button = stage.GreenButton().Hidden();
        (button.Name, button.Tag) = ("Green_Button", FocusTags.ExtraOptionsOS);
        // The new parent stands exactly where the button does, so scaling the parent makes the
        // button grow from its own spot. It starts at zero, which keeps the button from being seen
        // until the parent is scaled up.
        button.Reparent(new SceneObject("Button place", stage.Play) { Position = button.Position });
        button.Parent!.Scale = Vector2.Zero;
        return button.Add(new Override_Game_578_InteractionManager()).Owner;
    }

    private static void OfferSeasons(Stage stage, StagedRound round, SceneObject[] containers, SceneObject button)
    {
        // The waiting place sets where a card lies, and the season sets where it belongs: the card
        // at place 0 lies at x = -3.75, but its container is in column 1 at -1.25.
        foreach (var (place, season) in Waiting.Index())
        {
            var choice = round.Lesson.Right[season];
            var card = stage.Prop(choice.Picture, new Vector2(Column(place), -2.95f), CardSize, round.Group);
            var option = round.OfferDragged(
                card,
                choice,
                new Override_Game_578_InteractionManager { optionType = GameCategory.DragDrop }
            );
            // Every container counts as a correct target, so a card may be laid under any tree,
            // and this record does not tell right from wrong. The true pairing is in the
            // answerData given to the controller.
            option.Record.targetObjData =
            [
                .. containers.Select(container => new TargetObjData
                {
                    targetObject = container,
                    isCorrectTarget = true,
                }),
            ];
            round.Turns.Add(new Turn(Move.Drag(card, containers[season])));
        }

        // By mistake the first two change places, and are then put right after the check.
        var (first, second, press) = (round.Turns[0], round.Turns[1], new Turn(Move.Tap(button)));
        // Both swaps use the turns captured above, so replacing the first does not spoil the
        // second. The list ends up with eight turns: two swapped, two plain, a press, the first
        // two again as they should be, and a last press.
        round.Turns[0] = Swapped(first, second);
        round.Turns[1] = Swapped(second, first);
        round.Turns.AddRange([press, first, second, press]);

        // The wrong move keeps the turn's own card but takes the other's way, so the card of
        // season 1 goes to containers[0] and that of season 0 to containers[1].
        static Turn Swapped(Turn turn, Turn other) =>
            turn with
            {
                Wrong = turn.Right with { Way = other.Right.Way },
                WrongEndsIt = true,
                WrongIsRecorded = false,
            };
    }

    /// <summary>
    /// Gathers the animals under one parent, so that Build can hide, fade and move them as one.
    /// </summary>
    private static SceneObject Herd(Stage stage)
    {
        var herd = new SceneObject("Herd");
        Animal(Pictures.Cow, -3.3f, 2.7f, Sounds.Moo);
        Animal(Pictures.Cow, -0.6f, 1.8f, Sounds.Moo);
        // The birds also get an animator, which breathes by default and hops on the Hop trigger;
        // the cows are left without one.
        foreach (
            var (bird, x, size, call) in ((Thing, float, float, AudioClip)[])
                [
                    (Pictures.Rooster, 1.4f, 1.4f, Sounds.Crow),
                    (Pictures.Hen, 3, 1.3f, Sounds.Cluck),
                    (Pictures.Chick, 4.3f, 0.8f, Sounds.Chirp),
                ]
        )
            Animal(bird, x, size, call)
                .Add(
                    new Animator
                    {
                        States = new AnimationSet(Motions.Breathe).OnTrigger(
                            Game_578_Animal_InteractionManager.Hop,
                            Motions.Hop
                        ),
                    }
                );
        return herd;

        // Places the animal in the herd itself, so the result is needed only to add more to it, as
        // for the birds.
        SceneObject Animal(Thing picture, float x, float size, AudioClip call)
        {
            var animal = stage.Standing(picture, new Vector2(x, -3.1f), size, herd).Touchable();
            return animal.Add(new Game_578_Animal_InteractionManager { Sound = call }).Owner;
        }
    }
}
