/*
 * Builds a first round in which the child marks one word wherever it occurs, followed by rounds
 * with a single right option. The first round's items and button get interaction components that
 * call the flow manager, which jumps to the timeline positions given here. A basket gathers apples
 * from the rounds and rises with them in the ending.
 */
using Tembra.Games.Assessment.Sets.Marking;

namespace Tembra.Games.Assessment.Game1003;

/// <summary>
/// In the orchard, the child stars one word wherever it is written on an apple, and then finds single words.
/// </summary>
public sealed class Game1003Scene() : CheckUpScene(1003, Setting.Orchard, new SightWords(level: 1))
{
    private const float LowBranch = 0.85f;
    private static readonly Vector2 Basket = new(0, -3.85f);

    protected override Line Story => new("Our apple tree grows words!", "¡En nuestro manzano crecen palabras!");

    protected override void Build(Stage stage)
    {
        var basket = stage.Standing(stage.Furniture.DeepBasket, Basket, size: 2.7f, order: -7);
        var hunt = stage.Rounds[0];
        var items = MarkingBoard.Lay(stage, hunt, Holders.Apple, new Bounds(new(-5, -1.8f), new(5, 3.5f)));
        // The hunt has its own laid-out items, so its apple flies from the first of them, while
        // other rounds use their right option.
        var apples = stage.Gathers(
            round =>
                stage.Prop(
                    Pictures.Apple,
                    Basket + new Vector2(stage.InRow(round, 0.4f), 1.07f + round.Index % 2 * 0.1f),
                    size: 0.62f,
                    order: -6
                ),
            Sounds.Pop,
            from: round => round == hunt ? items[0].Thing : round.Right.Object
        );
        // Order -5 puts the basket's front before the apples at -6 and its back at -7, so the
        // apples appear to lie inside.
        var front = stage.Prop(stage.Furniture.DeepBasketFront.OnItsFeet(), Basket, size: 2.7f, order: -5);
        var words = Mounting.All(stage.Each(round => round.Lesson.Right[0].Picture), _ => Holders.Apple);
        stage.Reunites(words.Select(word => word.Whole), level: -4.4f, step: 1.75f, size: 1.5f);
        foreach (var thing in (SceneObject[])[basket, .. apples, front])
            stage.Ending.Before.Move(thing, thing.Position + Vector2.UnitY, 0.5);
        stage.Controller(new EE_Game003_ChallengeConOverrideScript());
        // Leaves out round number 1, the hunt, whose items the marking board has already laid.
        stage.Options(
            new()
            {
                On = Holders.Apple,
                Layout = Layout.Branch(),
                In = round => round.Number > 1,
            }
        );
        stage.HowToPlay = Line.Empty;
        stage.Rounds[1].Question.Speech.Say(Patter.TapIt);

        // The hunt is not among the rounds that the options cover, so its branch is added here.
        stage.Prop(Layout.Branch().Furniture!(Setting), new Vector2(0, LowBranch), parent: hunt.Group, order: -8);
        var button = stage.GreenButton();
        button.Parent = hunt.Group;
        var check = hunt.Offer(button, new Choice("done", Controls.GreenButton, Line.Empty), isRight: true);
        check.Data.OptionPickUpAdioClip = Sounds.Right;
        // Both arrays keep the order of items, because the check compares sequences. With items A,
        // B and C, of which B is wrong, exactly A and C must be marked. endTime follows any check,
        // right or wrong, and oppSkipTime follows giving up.
        var flow = stage.Play.Add(
            new EE_Game_003_IntroFlowManager
            {
                Options = [.. items.Select(item => item.Thing)],
                ObjectColliderOff = [.. items.Where(item => !item.IsRight).Select(item => item.Thing)],
                GreenCheckButton = button,
                oppSkipTime = hunt.Skip.Start,
                endTime = hunt.Correct.Start,
            }
        );
        foreach (var thing in flow.Options.Append(button))
            thing.Add(new EE_Game_003_IntroInteractionManager { introChallangeController = flow });
        hunt.Question.End = hunt.Prompt.End = flow.IntroQueAsked;
        hunt.Turns.AddRange(MarkingBoard.Turns(items, button));
    }
}
