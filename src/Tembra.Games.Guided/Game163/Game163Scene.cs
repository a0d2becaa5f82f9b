/*
 * Builds a feeding game in which one animal object and one shadow serve all rounds. Prepare
 * dresses them for the round, with a new sprite, collider and shadow size, and the food is dropped
 * on them. After a solved round a separate figure, fed, replaces the animal and walks to its place
 * at the back. The dropped meal is shown by the controller beside the target, and all meals are
 * laid out again at the end.
 */
namespace Tembra.Games.Guided.Game163;

/// <summary>In the barn, hungry animals come one after another, and the child brings each what it eats.</summary>
public sealed class Game163Scene() : GuidedScene(163, Setting.Barn, new AnimalFood(level: 1))
{
    private const float AnimalSize = 3.4f;
    private const float AtTheBackSize = 3.1f;
    private const float MealSize = 1.6f;
    private const double WalkTime = 0.9;

    /// <summary>A plate that covers less of an animal is still on its way.</summary>
    private const float PassingBy = 0.4f;

    private static readonly Vector2 Stall = new(0, -1.55f);

    private static readonly Vector2 BirdPerch = new(-3.4f, 1.5f);

    /// <summary>Where those stand who have been fed. The last one stays in the middle.</summary>
    private static readonly Vector2[] AtTheBack =
    [
        new(-4.5f, -0.95f),
        new(4.1f, -0.95f),
        BirdPerch,
        new(-2.3f, -0.95f),
    ];

    protected override Line Story => new("It is feeding time in the barn!", "¡Es hora de comer en el establo!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Controller(new GP163_ChallengeController());

        var shadow = stage.Prop(Props.Shadow(260), Stall, order: -6);
        // Starts with the guest of the first round; each round's Prepare then swaps the sprite.
        var animal = stage.DropZone(Stall, Guest(stage.Rounds[0]).OnItsFeet(), AnimalSize);
        animal.Animated(Motions.Breathe, Motions.PopIn, Motions.Hop).Picture().FlipX = true;
        stage.Options(
            new()
            {
                On = Holders.Plate,
                Layout = Layout.Ground(y: -3.85f, width: 9),
                Size = new(2.2f),
                Children = [],
                DropOn = [animal],
                LeavesPicture = false,
            }
        );
        stage.HowToPlay = new Line("Drag the food to the animal.", "Arrastra la comida hasta el animal.");

        stage.Every(round => round.Correct.After).Trigger(animal, Motions.Hop.Name).Effect(Fx.Hearts, animal).Wait(0.6);
        foreach (var round in stage.Rounds)
        {
            // A cow or horse is fitted to 3.4, a bird to 3.4 * 0.42 = 1.43 and others to 3.4 *
            // 0.53 = 1.80, so the collider below shrinks with the animal.
            var guest = Guest(round).OnItsFeet().Fitted(AnimalSize * Stature(round), AnimalSize * Stature(round));
            var reach = guest.PaintedBounds.Grown(-PassingBy);
            round.Prepare(() =>
            {
                var area = animal.Require<BoxCollider>();
                (area.Size, area.Offset) = (reach.Size, reach.Center);
                (animal.Picture().Sprite, shadow.Scale) = (guest, new Vector2(Stature(round)));
                // StepAside hid both at the end of the round before, so they have to be shown
                // again.
                animal.Active = shadow.Active = true;
            });
            // Lies at (2.3, -1.45), the same spot where SettleOption of the controller puts the
            // dropped food, since the animal stands at Stall.
            var meal = stage
                .Prop(round.Answer, Stall + GP163_ChallengeController.BesideTarget, MealSize, round.Group)
                .Hidden();
            round.Right.Record.targetObjData[0].spriteObject = meal;
            round.Solved.After.Fade(meal, 0);
        }
        stage.Perch(BirdPerch);
        // Zip stops at the shorter list: with four places the fifth round gets no fed figure, and
        // its animal stays at Stall.
        foreach (var (round, place) in stage.Rounds.Zip(AtTheBack))
        {
            // Made at the place and size of the animal, so that the swap in StepAside does not
            // show as a jump.
            var fed = stage.Standing(Guest(round), Stall, AnimalSize * Stature(round), order: -8).Hidden();
            void StepAside()
            {
                (fed.Active, fed.Picture().FlipX) = (true, place.X > 0);
                animal.Active = shadow.Active = false;
            }
            // The swap must come first, or a hidden figure would walk. It is mirrored only for a
            // place right of the middle, such as x = 4.1, and unmirrored after the walk. Scaling
            // by 3.1 / 3.4 makes it about 9% smaller.
            round
                .Solved.After.Signal(StepAside, "step aside")
                .Move(fed, place, WalkTime, hop: 0.5f)
                .Scale(fed, AtTheBackSize / AnimalSize, WalkTime)
                .Wait(WalkTime)
                .Signal(() => fed.Picture().FlipX = false, "turn round");
        }

        // Each meal lies before the animal that eats it.
        var meals = stage.Each(round => round.Answer);
        // The numbers are round indexes in the order of the animals from left to right: rounds 0,
        // 2 and 3 end at x = -4.5, -3.4 and -2.3, rounds 4 and 1 at 0 and 4.1. A change to
        // AtTheBack or to the number of rounds needs a change here.
        stage.Reunites([meals[0], meals[2], meals[3]], level: -3.9f, step: 1.55f, size: 1.45f, middle: -2.95f);
        stage.Reunites([meals[4], meals[1]], level: -3.9f, step: 2.8f, size: 1.45f, middle: 2.7f);

        stage.Every(round => round.Question.Before).Trigger(animal, Motions.PopIn.Name);
        stage.Every(round => round.Correct.Before).Wait(0.1).Sound(Sounds.Munch).Wait(0.5);
    }

    /// <summary>How large an animal is beside a horse.</summary>
    private static float Stature(StagedRound round)
    {
        // Compares the sprite of the lesson, not that of Guest, which swaps the horse for another
        // picture.
        var animal = round.Lesson.Shown[0];
        return animal == Pictures.Cow.Sprite || animal == Pictures.Horse.Sprite ? 1
            : animal == Pictures.Bird.Sprite ? 0.42f
            : 0.53f;
    }

    /// <summary>The horse of the catalogue gallops, and so would run away from its food.</summary>
    private static Sprite Guest(StagedRound round) =>
        round.Lesson.Shown[0] == Pictures.Horse.Sprite ? Creatures.FeedingHorse : round.Lesson.Shown[0];
}
