/*
 * Builds a feeding game of seven challenges, in which 1 and 4 ask the child to choose an animal
 * and the others feed one animal each. Meals ties the two kinds together: it says which choice
 * offers an animal and which path the director then takes, so that the chosen animal comes next.
 * Build places animals, fence, light and meals and hangs their changes on the timeline of each
 * round, while LetChoose sets up the two choices. The steps run during play, in the order that the
 * child has chosen, so they read positions and the chosen answer only then.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Game514.ChallengeController_Game_514;

namespace Tembra.Games.Challenge.Game514;

/// <summary>
/// By the coast, the child chooses which animal to feed next, and each one that has eaten gets a fenced pen.
/// </summary>
public sealed class Game514Scene() : ChallengeScene(514, Setting.Coast, new AnimalFood(level: 3))
{
    private const float ChosenSize = 1.25f;
    private const float HungrySize = 2.8f;
    private const float FedSize = 1.8f;
    private const double MakingRoom = 0.8;

    /// <summary>
    /// Where the hungry animal stands. Fed animals keep this height and change only their X.
    /// </summary>
    private static readonly Vector2 Pen = new(0, -1.55f);

    /// <summary>Where the animals go that have eaten, one after another.</summary>
    private static readonly float[] Places = [-3.7f, 3.7f, -1.75f, 1.75f, 0];

    /// <summary>From where the animals stand to the front of their pen.</summary>
    private const float Depth = 1.2f;

    /// <summary>
    /// By the challenge in which each is fed: the animal, its size beside the others, the round that offers it, and the
    /// path that starts with it.
    /// </summary>
    private static readonly Dictionary<int, (Thing Animal, float Size, int OfferedIn, int Selector)> Meals = new()
    {
        [2] = (Pictures.Squirrel, 0.68f, 1, 1),
        [3] = (Pictures.Horse, 1.1f, 1, 4),
        [5] = (Pictures.Penguin, 0.95f, 4, 1),
        [6] = (Pictures.Frog, 0.68f, 4, 2),
        [7] = (Pictures.Caterpillar, 0.68f, 4, 3),
    };

    private static readonly Sprite Sunshine = Drawn.Sprite(
        "sunshine on a pen",
        s => s.Glow(0, -100, 230, Paints.Lemon)
    );

    private static readonly Sprite Fence = Drawn.Sprite("picket fence", Pickets);

    /// <summary>The same in front of the animals, with the sides of their pen.</summary>
    private static readonly Sprite Front = Drawn.Sprite(
        "front of a pen",
        s =>
        {
            // The sides reach from the front fence, 1.2 below the pen's middle, to the back fence,
            // 0.3 above it. Build places the two fences by the same numbers, so a change there has
            // to be made here too.
            const float Length = (Depth + 0.3f) * Screen.PixelsPerUnit;
            s.Bold(Box(426, -62 - Length, 14, Length + 40, 4).Paired, Paints.Timber.Dark(0.1f), 2);
            Pickets(s);
        }
    );

    protected override Line Story =>
        new(
            "Let's feed the animals, and build them a fence!",
            "¡Vamos a alimentar a los animales y a hacerles una cerca!"
        );

    protected override int RoundCount => 7;

    /// <summary>
    /// A lesson round fits a scored challenge only if it shows the animal that Meals feeds there. A
    /// free choice takes any round, because Adapted replaces its question and its answers.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        !IsScored(challenge) || round.Shown[0] == Meals[challenge].Animal.Sprite;

    /// <summary>
    /// In a free choice all the animals on offer are right: the squirrel and the horse in challenge
    /// 1, the penguin, the frog and the caterpillar in challenge 4.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        IsScored(challenge)
            ? round
            : round with
            {
                Question = new(
                    "Which animal should we feed now? You choose!",
                    "¿A qué animal le damos de comer ahora? ¡Elige tú!"
                ),
                Hint = new("Choose any one you like.", "Elige el que tú quieras."),
                Right = Choices.Of(Meals.Values.Where(meal => meal.OfferedIn == challenge).Select(meal => meal.Animal)),
            };

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new ChallengeController_Game_514());
        // The challenge controller casts the running game controller to this type to learn whether
        // challenges are left, so the stage needs this director and no other.
        var director = new GameController_Game_514 { gameData = stage.Rules };
        stage.Director = director;
        stage.NeedsOneAnswer();
        stage.OwnSubjects();
        stage.Options(
            new()
            {
                OnHue = Holders.Block,
                Size = new(2.1f),
                Layout = Layout.Ground(-3.9f, width: 9),
                In = round => IsScored(round.Number),
            }
        );

        // The drawing order makes the pen: light at -15, back fence at -14, the animal in between,
        // front fence at 5, and the meal at 7 before it all.
        SpriteRenderer[] fences =
        [
            stage.Prop(Fence, Pen + Vector2.UnitY * 0.3f, order: -14).Unseen().Picture(),
            stage.Prop(Front, Pen - Vector2.UnitY * Depth, order: 5).Unseen().Picture(),
        ];
        var overlay = stage.Prop(Sunshine, Pen, order: -15).Unseen().Picture();
        overlay.Owner.Name = Overlay;
        var sparkle = Fx.Sparkle.At(Pen + Vector2.UnitY);
        // Counted while the game plays, not while it is built, so places go by the order of
        // eating. If the horse is fed first, it gets -3.7 although its challenge is 3.
        var fed = 0;
        foreach (var round in stage.Rounds)
        {
            if (!IsScored(round.Number))
            {
                LetChoose(stage, round, director);
                continue;
            }
            // The animal stays hidden until its own round is prepared, and nothing hides it
            // afterwards, so the row of fed animals grows.
            var animal = stage.Standing(round.Lesson.Shown[0], Pen, HungrySize * Meals[round.Number].Size).Hidden();
            round.Prepare(() => animal.Active = true);
            round.FillsGap(() => { }, at: animal);
            // The fence goes up with the first animal, and later fades to full strength change
            // nothing. The light goes out after each animal but the last, and is lit again for the
            // next.
            round
                .Solved.Before.Sound(Sounds.Knock)
                .Signal(() => Array.ForEach(fences, game.FadeInFence), "put up the fence")
                .Signal(() => game.FadeInFence(overlay))
                .Signal(() => game.PlaySparkle(sparkle));
            // The last wait is as long as the animal's walk, so that it has left the middle before
            // the next one appears there.
            round
                .Solved.After.Sound(Sounds.Munch)
                .Wait(0.8)
                .Signal(() => game.FadeOutFence(overlay))
                .Signal(() => MakeRoom(animal, Places[fed++]), "make room for the next")
                .Wait(MakingRoom);
            // The animal has walked to its place by the ending, so its position is read in the
            // step. An offset of 2.1 puts the meal 0.9 in front of the front fence.
            var meal = stage.Standing(round.Right.Choice.Picture, Pen, size: 0.95f, order: 7).Hidden();
            stage
                .Ending.Before.Signal(
                    () => meal.Position = animal.Position - Vector2.UnitY * 2.1f,
                    "lay each meal before the animal that liked it"
                )
                .Enters(meal);
        }
        // The light of the last challenge is still on here, because FadeOutFence leaves it.
        stage.Ending.Before.Signal(() => game.FadeOutOverlay(overlay));
        stage.PointOutOptions(game.WiggleOption);
    }

    private static void MakeRoom(SceneObject animal, float x)
    {
        animal.MoveTo(Pen with { X = x }, MakingRoom);
        // The factor is 1.8 / 2.8, about 0.64, for every animal, so their proportions stay: the
        // horse goes from 3.08 to 1.98.
        animal.ScaleTo(FedSize / HungrySize, MakingRoom);
    }

    private static void Pickets(Sketch s)
    {
        s.Bold(Box(-440, -62, 880, 14, 4) + Box(-440, -28, 880, 14, 4), Paints.Timber.Dark(0.1f), 2);
        // This gives 21 pickets, each 24 wide with gaps of 18. The outer ones end at 432, so the
        // rails, drawn first and behind them, stick out by 8.
        for (int x = -420; x <= 420; x += 42)
            s.Bold(Polygon(x - 12, 0, x - 12, -76, x, -92, x + 12, -76, x + 12, 0), Paints.Timber, 4);
    }

    private static void LetChoose(Stage stage, StagedRound round, GameController_Game_514 director)
    {
        stage.Options(
            new()
            {
                Count = round.Lesson.Right.Count,
                IsBare = true,
                Size = new(2.7f),
                Layout = Layout.Ground(-3.2f, width: 7),
                FreshEachRound = true,
                In = other => other == round,
            }
        );

        // One choice ends the round.
        round.Turns.RemoveRange(1, round.Turns.Count - 1);
        // Runs parallel to the options, so the answer's number finds both. First throws for an
        // animal that is not in Meals, which is why only as many options are offered as there are
        // right ones.
        var meals = round.Options.ConvertAll(option => Meals.Values.First(meal => meal.Animal == option.Choice.Value));
        foreach (var (option, meal) in round.Options.Zip(meals))
            round.Prepare(() => option.Object.Scale = new(meal.Size));
        // The path must change before the next challenge opens. In challenge 4, the frog's
        // selector 2 puts challenge 6 next. It also resets the first four entries, which no longer
        // matters, as those have been started.
        round
            .Correct.Before.Signal(() => director.gameFlowSelector(meals[stage.Game.ansId].Selector), "choose the path")
            .Signal(
                () => round.Options[stage.Game.ansId].Object.ScaleTo(ChosenSize * meals[stage.Game.ansId].Size, 0.3),
                "mark the choice"
            );
        // The tick belongs to the round's group and so goes with it. Its place is a corner of the
        // chosen picture, known only once the child has answered.
        var tick = stage.Prop(Controls.Tick, Vector2.Zero, size: 1, round.Group, order: 40).Hidden();
        round
            .Correct.Speech.Clear()
            .Signal(
                () => tick.Position = round.Options[stage.Game.ansId].Object.Picture().Bounds.Max,
                "tick the choice"
            )
            .Enters(tick)
            .Say(new Line("Good choice!", "¡Buena elección!"));
    }
}
