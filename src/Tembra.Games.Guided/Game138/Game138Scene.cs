/*
 * Stages the pattern orders: one cart, one drop zone and one check mark serve all rounds, while
 * each round gets its own TrayRound, customer and order board. The tray rounds are made first,
 * since the controller takes its data and two prompt times from them, and each writes its steps
 * only once the controller exists. The child's drags go to the controller, and the check mark
 * submits the tray.
 */
using Tembra.Games.Sets.FruitBags;

namespace Tembra.Games.Guided.Game138;

/// <summary>At the market, the child lays out fruit on a tray in the pattern that a customer has ordered.</summary>
public sealed class Game138Scene() : GuidedScene(138, Setting.Market, new CopyThePattern(level: 1, Rows))
{
    /// <summary>In the last one the child lays an A and then only Bs, so what it repeats lies there already.</summary>
    private static readonly string[] Rows = ["ABAB", "ABAB", "ABABA", "ABAB", "ABBABB"];

    public override Sprite Icon => Pictures.Apple;
    protected override Line Story =>
        new(
            "Our customers like their fruit in patterns!",
            "¡A nuestros clientes les gusta que la fruta forme un patrón!"
        );

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        stage.OwnSubjects();
        stage.HowToPlay = Line.Empty;
        stage.Rules.tutorialHandObject = null;
        stage.Rules.isFirstOppTutorial = false;
        var cart = stage.Prop(Wagons.FruitCart, new Vector2(0, TrayRound.CartTop), order: -8);
        var tray = stage.DropZone(new Vector2(0, 0.6f), stage.Furniture.Tray(700, 150), size: 8.75f);
        var button = stage.GreenButton();
        // The button is still at first. The controller starts the pulse when a guided tray is full
        // and stops it on submitting.
        button.Add(
            new ObjPulse
            {
                invOmega = 0.8f,
                amplitude = 0.08f,
                shouldPulseOnAwake = false,
            }
        );
        var trays = stage.Each(round => new TrayRound(stage, round, tray));
        var game = stage.Controller(
            new GP_Game_138_OverrideController
            {
                opp_Data = [.. trays.Select(one => one.Data)],
                checkMarkButton = button,
                snapAudioClip = Sounds.Snap,
                moveBackAudioClip = Sounds.SlideDown,
                wrongAnswerBPrompt = trays[2].SecondCorrection,
                beforeCDragPrompt = trays[2].LastRequest,
            }
        );
        // Both conditions are needed: draggingDone stays true after submitting and after feedback,
        // when the controller has already disabled the collider.
        button.OnTap(game.SubmitAnswer, when: () => game.draggingDone && button.Require<Collider>().Enabled);
        foreach (var round in stage.Rounds)
        {
            var order = stage.Prop(
                stage.Furniture.Board(440, 130),
                new Vector2(0, 2.3f),
                parent: round.Group,
                order: -2
            );
            stage.Prop(round.Lesson.Shown[0].Fitted(4.9f, 1.2f), order.Position, parent: order);
            var customer = stage
                .Prop(Customers[round.Index], new Vector2(-3.45f, 2.1f), size: 1.2f, round.Group)
                .Animated(Motions.Sway);
            // The order of the two offers matters, because the controller reports a right tray as
            // option 0 and a wrong one as option 1.
            round.Offer(order, round.Lesson.Right[0], isRight: true).Data.overrideFadingSprites = [];
            round.Offer(cart, round.Lesson.Wrong[0], isRight: false).Data.overrideFadingSprites = [];
            trays[round.Index].Write(game);
            round.Correct.Before.Effect(Fx.Hearts, customer, scale: 0.5f).Play(customer, Motions.Hop);
        }
        // Clears the button and the last tray's items before the customers gather at the height of
        // the cart.
        stage.Ending.Before.Fade(button, 0).Fade(trays[^1].Data.items, 0);
        // Each of them has what it has ordered.
        stage.Reunites(
            stage
                .Rounds.SkipLast(1)
                .Select(round =>
                    Groups.Line(Customers[round.Index].Sprite.Fitted(1.4f, 1.4f), FruitBag.Of(round).Fitted(1.2f, 1.2f))
                ),
            level: TrayRound.CartTop,
            step: 2.05f,
            size: 2.05f,
            isToScale: true
        );
    }

    /// <summary>
    /// Indexed by round, so there must be at least as many customers as rounds.
    /// </summary>
    private static Thing[] Customers =>
        [Pictures.Parrot, Pictures.Butterfly, Pictures.Bee, Pictures.Monkey, Pictures.Dove];
}
