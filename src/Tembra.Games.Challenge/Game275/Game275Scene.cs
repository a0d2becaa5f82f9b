/*
 * Hangs the options as snapshots on a line above a dog and its dish. Adapted first swaps the
 * picture of each choice that is a Position other than InBox, then Build sets up the props, the
 * controller and the script. The controller holds the dog and two hidden twinkles, and the script
 * reaches it by signals: the glints go on before a right answer is handled and off after it. Each
 * round also adds a bone to the dish, and the ending hangs the answers up again.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game275;

/// <summary>On the farm, the child tells a puppy where its bone is, and each one found lands in its dish.</summary>
public sealed class Game275Scene() : ChallengeScene(275, Setting.Farm, new PositionWords(level: 2, Pictures.Bone))
{
    private const float LineLevel = 3.3f;
    private static readonly Vector2 DishPlace = new(-2.6f, -3.5f);

    /// <summary>
    /// The clip is named by the trigger that OnDogHappy sets, so both must use the same constant.
    /// Two hops, 0.8 and then 0.5 high, are back at zero by 1.2 seconds, which leaves the dog where
    /// it stood.
    /// </summary>
    private static readonly AnimationClip Happy = new AnimationClip(
        Game_275_Challange_Controller_Override.DogHappy,
        1.2f
    )
        .Move("", (0, 0, 0), (0.3f, 0, 0.8f), (0.6f, 0, 0), (0.9f, 0, 0.5f), (1.2f, 0, 0))
        .Rotate("", (0, 0), (0.3f, -14), (0.6f, 0), (0.9f, 10), (1.2f, 0));

    /// <summary>On a box or on the ground a bone lies flat.</summary>
    private static readonly Thing FlatBone = new(
        Topic.Toys,
        "flat bone",
        "el hueso acostado",
        Composed.Painted(
            "flat bone",
            Thing.Size,
            Thing.Size,
            canvas =>
            {
                // The move comes before the turn, so the bone turns about a point 38 below the
                // middle. The other way round, the shift itself would be turned by 45 degrees.
                canvas.Translate(0, 38);
                canvas.RotateDegrees(45);
                canvas.DrawFitted(Pictures.Bone, Composed.Around(0, 0, Thing.Size, Thing.Size));
            }
        )
    );

    public override Sprite Icon => Pictures.Dog;

    protected override Line Story => new("The puppy hid some bones!", "¡El perrito escondió unos huesos!");

    /// <summary>Pegged on a line, and blue, since a bone would not show on white.</summary>
    private static Holder Snapshot =>
        new(
            "blue snapshot",
            220,
            224,
            Composed.Around(0, 12, 180, 160),
            s =>
            {
                s.Bold(Box(-106, -84, 212, 192, 18), Paints.Linen, 0);
                s.Flat(Box(-97, -75, 194, 174, 12), 0x5FA8E8);
                s.Bold(Box(60, -108, 14, 40, 4).Paired, Paints.Timber, 3);
            }
        );

    private static Sprite Dish =>
        Drawn.Sprite(
            "dog dish",
            s =>
            {
                s.Shadow(0, 0, 110);
                s.Bold(Polygon(-84, -44, 84, -44, 100, -6, -100, -6).Rounded(6), Paints.Cherry, 6);
                s.Flat(Puffs(0, -20, 8, -11, -32, 4, 0, -36, 4, 11, -32, 4), Paints.Linen);
            }
        );

    /// <summary>
    /// Right and wrong choices go through the same change, so the way a bone lies gives no hint of
    /// the answer.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Right = [.. round.Right.Select(LaidDown)],
            Wrong = [.. round.Wrong.Select(LaidDown)],
        };

    private static Choice LaidDown(Choice choice) =>
        choice.Value is Position place && place != Position.InBox
            ? choice with
            {
                Picture = place.Showing(FlatBone),
            }
            : choice;

    protected override void Build(Stage stage)
    {
        stage.Standing(Pictures.Doghouse, new Vector2(3.2f, -3.2f), size: 2.8f, order: -6);
        stage.Prop(Dish, DishPlace, order: 6);
        var dog = stage.Standing(Pictures.Dog, new Vector2(0.2f, -3.6f), size: 2.4f).Animated(Motions.Breathe, Happy);
        var game = stage.Controller(
            new Game_275_Challange_Controller_Override
            {
                dog = dog,
                sparkle = [Twinkling(dog.Position), Twinkling(DishPlace)],
            }
        );
        stage.Options(
            new()
            {
                On = Snapshot,
                Size = new(3.4f),
                Layout = Layout.WashingLine(LineLevel) with { Places = Layout.Row(LineLevel, width: 11.4f).Places },
            }
        );
        stage.Gathers(
            round => stage.Prop(Pictures.Bone, DishPlace + new Vector2(stage.InRow(round, 0.36f), 0.75f), size: 0.9f),
            Sounds.Whoosh
        );
        // In the end, the line tells where they all were.
        foreach (var round in stage.Rounds)
        {
            // The pivot near the top edge, at 0.96, makes each picture hang down from LineLevel
            // instead of being centred on it.
            var at = new Vector2(stage.InRow(round, 2.1f), LineLevel);
            var hung = stage.Prop(round.Answer.WithPivot(0.5f, 0.96f), at, size: 2).Hidden();
            stage.Ending.Before.Enters(hung);
        }
        stage.Every(round => round.Correct.Before).Signal(game.OnSparkleStart);
        stage.Every(round => round.Correct.After).Signal(game.OnSparkleStop);
        // The line has to be empty before the ending hangs the answers there, and the controller's
        // FadeCorrectOptions only hides marks, so the last right option would stay.
        stage.Rounds[^1].Correct.After.Signal(() => game.FadeAllOptions(stage.Effects.fadeSpeed), "clear the options");
        stage.Intro.Before.Signal(game.OnDogHappy);
        // No later signal stops these glints, so they stay on through the ending.
        stage.Ending.Before.Signal(game.OnDogHappy).Signal(game.OnSparkleStart);

        SceneObject Twinkling(Vector2 ground)
        {
            // Hidden at first, and handed back as the owner because the controller switches scene
            // objects on and off.
            var glints = Fx.Twinkle.CreateHidden(stage.Play);
            // Behind the puppy, whose face stays clear.
            (glints.SortingLayer, glints.Order) = (SortingLayer.Default, -2);
            glints.Owner.Position = ground + Vector2.UnitY;
            return glints.Owner;
        }
    }
}
