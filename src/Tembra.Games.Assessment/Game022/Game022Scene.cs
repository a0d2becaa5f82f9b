/*
 * Builds the forest round by round: one shared animal in a bubble, home signs to choose from, and
 * a cloud over each sign for the controller to puff. For each round, a home, its possible posts
 * and a copy of the animal are laid out hidden, and the steps before the correct section reveal
 * them once the puff is over. What depends on the child's choice is filled in only when those
 * steps run, by reading the controller's ansId. A smaller row of homes with their animals is
 * prepared for the ending.
 */
namespace Tembra.Games.Assessment.Game022;

/// <summary>
/// In the magical forest, an animal in a bubble looks for its home, and the chosen one goes up in a puff.
/// </summary>
public sealed class Game022Scene() : CheckUpScene(22, Setting.MagicalForest, new AnimalHomes(level: 1))
{
    /// <summary>
    /// Sets both the clip's length and the wait in Build, so the new home cannot pop in before the
    /// cloud has gone.
    /// </summary>
    private const float PuffTime = 0.8f;
    private const float HomeSize = 3.2f;
    private const float GuestSize = 2;
    private const double GoingHomeTime = 0.7;

    private static readonly Vector2 HomePlace = new(0, -2.1f);

    /// <summary>
    /// Whoever lives in a house stands before it, a bird in the hollow of its nest, and others are in the middle of
    /// their homes.
    /// </summary>
    private static readonly Vector2 Doorstep = new(0, -2.85f);
    private static readonly Vector2 Hollow = new(0, -1.3f);
    private static readonly Thing[] Houses = [Pictures.Barn, Pictures.Doghouse];

    /// <summary>
    /// The cloud reaches full size at 0.25 s and stays opaque until 0.4 s, then keeps growing while
    /// it fades out by 0.8 s.
    /// </summary>
    private static readonly AnimationSet Puff = new AnimationSet(Motions.Unseen).With(
        new AnimationClip("Poof", PuffTime)
            .Scale("", (0, 0.3f), (0.25f, 1), (PuffTime, 1.2f))
            .Fade("", (0, 1), (0.4f, 1), (PuffTime, 0))
    );

    protected override Line Story => new("I can do magic!", "¡Sé hacer magia!");

    protected override void Build(Stage stage)
    {
        var (animal, byRound) = stage.SharedSubjects(
            new()
            {
                On = Holders.Bubble,
                Area = new Bounds(new(-2, 0.2f), new(2, 3.9f)),
                Motion = Motions.Bob,
            }
        )[0];
        animal.Owner.Touchable().Add(new CarriedToAnswer(stage));
        stage.Options(
            new()
            {
                On = Holders.Sign(),
                Size = new(3, 3.4f),
                Layout = Layout.Ground(-3.6f),
            }
        );
        // The clouds are made from the first round's options and serve all rounds, so each round
        // needs its options in the same number and places.
        var game = stage.Controller(
            new EE_Game_022ChallengeController
            {
                poofOption =
                [
                    .. stage
                        .Rounds[0]
                        .Options.Select(option =>
                            stage
                                .Prop(Holders.Cloud, option.Home, size: 4, order: 30)
                                .Add(new Animator { States = Puff })
                        ),
                ],
                spriteMidOption = byRound,
                midObject = animal,
                sparkle = Fx.Sparkle.Create(),
            }
        );
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = true;
        stage
            .Every(round => round.Correct.Before)
            .Sound(Sounds.Poof)
            .Signal(() => game.FadeAllOptions(0.3))
            .Wait(PuffTime);
        foreach (var round in stage.Rounds)
        {
            // By magic, the chosen home stands under the animal, which goes there whatever it is.
            var home = stage.Prop(round.Right.Choice.Picture, HomePlace, HomeSize, round.Group).Hidden();
            // Holds one entry per option, null for a home without posts, so that ansId can index
            // it directly. As children of the home, the posts appear only when it does.
            SceneObject?[] posts =
            [
                .. round.Options.Select(option =>
                    HangingHomes.PostsFor(option.Choice.Value) is { } picture
                        ? stage.Prop(picture, HomePlace - HangingHomes.InTheAir, parent: home, order: -1).Hidden()
                        : null
                ),
            ];
            // Waits hidden exactly where the bubble's animal is, so that showing the one and
            // clearing the other looks like a single animal setting off.
            var guest = stage
                .Prop(round.Lesson.Shown[0], animal.Owner.Position, GuestSize, round.Group, order: 2)
                .Hidden();
            // The rounds share this animal, and the feedback leaves it at alpha 0, so without this
            // reset the next round would start with an empty bubble.
            round.Prepare(() => animal.Alpha = 1);
            round
                .Correct.Before.Signal(BringHome, "bring the home")
                .Show(home)
                .Play(home, Motions.PopIn)
                .Show(guest)
                .Signal(() => animal.Alpha = 0, "leave the bubble")
                .Effect(Fx.Pop, animal.Owner.Position)
                .Sound(Sounds.Hop)
                .Move(guest, PlaceIn(round), GoingHomeTime, hop: 0.5f)
                .Wait(GoingHomeTime);

            void BringHome()
            {
                // The home was built with the right answer's picture. The chosen one replaces it
                // here, when the step runs, because ansId is not known while the stage is built.
                home.Picture().Sprite = round.Options[game.ansId].Choice.Picture.Fitted(HomeSize, HomeSize);
                if (posts[game.ansId] is { } chosen)
                    chosen.Active = true;
                else
                    home.OnShadow();
            }
        }
        ShowsHomes(stage);
        // Each option shakes for a full ShakeTime before the next begins, so they wiggle one after
        // another.
        var prompts = stage.Every(round => round.Prompt.After);
        foreach (var place in Enumerable.Range(0, game.poofOption.Length))
            prompts.Signal(() => game.WiggleOption(place)).Wait(Wiggler.ShakeTime);
    }

    /// <summary>For the farewell, with each animal at home.</summary>
    private static void ShowsHomes(Stage stage)
    {
        // Homes are laid out at full size around this parent and scaled last: a step of 3.5
        // between homes becomes 1.96.
        var village = new SceneObject("Village", stage.Backdrop) { Position = HomePlace };
        foreach (var round in stage.Rounds)
        {
            var place = HomePlace + new Vector2(stage.InRow(round, step: 3.5f), 0);
            var home = stage.Prop(round.Right.Choice.Picture, place, HomeSize, village).Hidden();
            if (HangingHomes.PostsFor(round.Right.Choice.Value) is { } posts)
                stage.Prop(posts, place - HangingHomes.InTheAir, parent: home, order: -1);
            else
            {
                // The lowest painted point, not the edge of the picture, sets the shadow's height:
                // a foot at -1.2 raises the shadow by 1.2, before InTheAir is taken off.
                var foot = home.Picture().Sprite!.PaintedBounds.Min;
                home.OnShadow().Position -= HangingHomes.InTheAir + Vector2.UnitY * foot.Y;
            }
            // PlaceIn gives a point for a home at HomePlace, so only the difference is used here:
            // a doorstep lies 0.75 below the home's position, a hollow 0.8 above it.
            stage.Prop(round.Lesson.Shown[0], home.Position + PlaceIn(round) - HomePlace, GuestSize, home, order: 2);
            stage.Ending.Before.Enters(home);
        }
        village.Scale = new Vector2(0.56f);
    }

    /// <summary>
    /// Goes by the round's right answer, not by the chosen home, so a wrong choice does not change
    /// where the animal ends up. Values that are not a Thing fall back to the middle.
    /// </summary>
    private static Vector2 PlaceIn(StagedRound round) =>
        round.Lesson.Right[0].Value is not Thing home ? HomePlace
        : Houses.Contains(home) ? Doorstep
        : home == Pictures.Nest ? Hollow
        : HomePlace;
}
