/*
 * Sets up a shelf of cards, a plate to drop them on and a squirrel that gains a heart for each
 * round, then hangs fades, hops and sounds on the script sections of the rounds. Build only lays
 * this out; the lambdas given to Signal act later, when their section plays. Two of them share the
 * plate's frame and fade it in before a question and out once the round is solved.
 */
namespace Tembra.Games.Guided.Game153;

/// <summary>In the playroom, the child shows a squirrel what keeps us healthy, and its hearts fill up.</summary>
public sealed class Game153Scene() : GuidedScene(153, Setting.Playroom, new Health(level: 2))
{
    private const float ShelfTop = 1;

    public override Sprite Icon => Pictures.Squirrel;
    protected override Line Story =>
        new(
            "Our squirrel wants to learn how children stay healthy!",
            "¡Nuestra ardilla quiere saber cómo se cuidan los niños!"
        );

    protected override void Build(Stage stage)
    {
        stage.Controller(new GP_Game153_OverrideScript());
        stage.Prop(stage.Furniture.Table(520, 110).WithPivot(0.5f, 0.93f), new Vector2(0, -2.6f), order: -8);
        var squirrel = stage
            .Standing(Pictures.Squirrel, new Vector2(1.6f, -2.65f), size: 2.2f)
            .Animated(Motions.Breathe);
        var plate = stage.DropZone(new Vector2(-1.2f, -1.45f), size: 2.3f);
        stage.Options(
            new()
            {
                Layout = Layout.Shelf(ShelfTop),
                Size = new(2.2f),
                DropOn = [plate],
            }
        );
        // Who hands the card to the squirrel is right, too.
        plate.Require<BoxCollider>().Size += 2 * Vector2.UnitX;
        // The frame of the empty place would look out from behind the card, which stays.
        var frame = plate.Picture();
        stage.Every(round => round.Question.Before).Signal(() => frame.FadeTo(1, 0.2), "show the empty place");
        foreach (var round in stage.Rounds)
            round.Solved.Before.Signal(() => frame.FadeTo(0, 0.2), "clear the frame behind the card");
        stage.Every(round => round.Correct.Before).Play(squirrel, Motions.Hop).Sound(Sounds.Squeak);
        // The hearts form a shallow arch over the squirrel, with its top at index 2: index 0 lies
        // 1.1 to the left and 2.18 up, index 2 straight above at 2.42.
        stage.Earns(
            round =>
                stage
                    .Prop(
                        Shapes.Heart.In(Hue.Red),
                        squirrel.Position
                            + new Vector2(0.55f * (round.Index - 2), 2.42f - 0.06f * MathF.Pow(round.Index - 2, 2)),
                        size: 0.5f
                    )
                    .Animated(Motions.Bob),
            Sounds.Pop
        );
        stage.Reunites(round => round.Answer, ShelfTop, step: 1.95f, size: 1.85f);

        var hand = DemoHand.Repeating(stage.Rounds[0].Turns[0].Right);
        // The hand is active inside a hidden parent, so it shows only while the parent does; the
        // controller reaches it through tutorialHandObject and switches it off in challenge 1.
        hand.Parent = stage.Rules.tutorialHandObject = new SceneObject("Tutorial hand").Hidden();
        hand.Active = true;
    }
}
