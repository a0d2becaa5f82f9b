/*
 * Sets up a sorting game with two fixed boxes whose labels change with the round. For each round,
 * Build makes a fish that can be dragged and a hidden copy of it above the right box, then scripts
 * how the copy takes over and sinks in. SideOf decides which box is right, and both labels and
 * drop targets follow from it. The ending replaces the boxes with a row of crates, each with its
 * own thing on top.
 */
namespace Tembra.Games.Guided.Game206;

/// <summary>
/// Under the sea, fish bring sunken things, and the child sorts each into a box while a diving dog looks on.
/// </summary>
public sealed class Game206Scene() : GuidedScene(206, Setting.UnderWater, new WhichGroup(level: 1))
{
    private const float BoxSize = 3.3f;
    private const float FishSize = 4;
    private const double SwimTime = 0.9;

    private static readonly Vector2 Start = new(-0.6f, 2.4f);
    private static readonly Vector2[] Boxes = [new(-2.7f, -2.2f), new(2.7f, -2.2f)];

    public override Sprite Icon => Pictures.TropicalFish;

    protected override Line Story =>
        new(
            "The diving dog has found so many things! The fish are tidying up.",
            "¡El perrito buzo encontró muchas cosas! Los peces están acomodando todo."
        );

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        (stage.Rules.gameType, stage.HowToPlay) = (
            GameCategory.DragDrop,
            new("Drag the fish to that box.", "Arrastra el pez a esa caja.")
        );
        // The order matters: index 0 is the left box and 1 the right one, as SideOf expects.
        var boxes = Array.ConvertAll(Boxes, place => stage.DropZone(place, Holders.Crate, BoxSize));
        var dog = stage.Prop(SeaArt.Machine, new Vector2(4.2f, 1.5f), size: 3).Animated(Motions.Bob);
        stage.Prop(Pictures.Dog.Sprite.OnItsFeet(), dog.Position + Vector2.UnitY * 0.7f, size: 1.5f, dog, order: -1);
        stage.Controller(new GP_Game_206_ChallengeController { dog = dog });
        // The groups change from round to round, so in the end each thing stands on the box of its own.
        foreach (var box in boxes)
            stage.Ending.Before.Hide(box);
        // This row and the next share the same step, which keeps each thing above its own crate.
        stage.Reunites(round => Holders.Crate.With(round.Lesson.Right[0].Picture), level: -3.8f, step: 2.05f, size: 2);
        stage.Reunites(round => round.Lesson.Shown[0], level: -1.98f, step: 2.05f, size: 1.25f);
        foreach (var round in stage.Rounds)
        {
            var side = SideOf(round);
            // With two boxes, 1 - side is the other one: side 1 gives own = boxes[1] and other =
            // boxes[0].
            var (own, other) = (boxes[side], boxes[1 - side]);
            var look = Holders.Fish(Hue.At(round.Index)).With(Holders.Bubble.With(round.Lesson.Shown[0]));
            // The holder bobs and carries the fish, so the script can move both by moving the
            // holder.
            var holder = new SceneObject("Holder", round.Group) { Position = Start }.Animated(Motions.Bob);
            var fish = stage.Prop(look, Start, FishSize, holder).Unseen().AsOption(new SortingFish());
            var placed = stage
                .Prop(look, own.Position + Vector2.UnitY * 2.2f, FishSize, round.Group, order: 3)
                .Hidden();
            Label(round.Lesson.Right[0], own);
            Label(round.Lesson.Wrong[0], other);
            round
                .Offer(fish, round.Lesson.Right[0], isRight: true)
                .DropsOn(boxes, own, placed, round.Correction(round.Lesson.Wrong[0].Naming));
            round.Turns.Add(new Turn(Move.Drag(fish, own), Move.Drag(fish, other)));
            // In the first round the script swims the holder to the copy's place. The wait is as
            // long as the swim, so the swap happens only when both are at the same spot.
            if (round.Number == 1)
                round.Correct.Before.Move(holder, placed.Position, SwimTime).Wait(SwimTime).Hide(holder).Show(placed);
            // The copy starts 2.2 above the box and sinks to its centre while it fades. Moving,
            // fading and waiting share SwimTime, so nothing is cut short.
            round
                .Correct.After.Move(placed, own.Position, SwimTime)
                .Fade(placed, 0, SwimTime)
                .Sound(Sounds.Bubbles)
                .Effect(Fx.Bubbles, own)
                .Play(dog, Motions.Spin)
                .Wait(SwimTime);

            // Order 4 puts the label in front of the copy, which has order 3 and so sinks behind
            // it. The label belongs to the round's group because the next round needs other
            // labels.
            void Label(Choice group, SceneObject box) =>
                stage.Prop(
                    Cards.Blank(Hue.Brown, 260, 160).With(group.Picture),
                    box.Position,
                    size: 2.5f,
                    round.Group,
                    order: 4
                );
        }
    }

    /// <summary>
    /// Rounds 1, 3 and 4 use the right box and the others the left, so simply alternating does not
    /// find the answer.
    /// </summary>
    private static int SideOf(StagedRound round) => round.Number is 1 or 3 or 4 ? 1 : 0;
}
