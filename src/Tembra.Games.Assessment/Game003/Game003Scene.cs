/*
 * Builds a pond check-up whose first round is a marking board and whose later rounds are arcs of
 * bubbles. Build makes the controller first, because the signals around the intro and the end of
 * the first round call its methods. The first round is then laid by hand: a green button, the
 * bubbles, and a halo behind each bubble. The controller tells the two kinds of round apart by the
 * challenge number.
 */
using Tembra.Games.Assessment.Sets.Marking;

namespace Tembra.Games.Assessment.Game003;

/// <summary>Over the pond, the child stars every bubble of one colour, and then finds single colours.</summary>
public sealed class Game003Scene() : CheckUpScene(3, Setting.Pond, new ColorNames(level: 1))
{
    private static readonly Sprite Halo = Holders.Bubble.Sprite.Silhouette(Palette.White);

    protected override Line Story => new("Bubbles are rising from the pond!", "¡Salen burbujas del estanque!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Refresh_EE_Game_003ChallengeController { sparkle = Fx.Sparkle.Create() });
        stage.Options(
            new()
            {
                On = Holders.Bubble,
                Size = new(3, 2.6f),
                Layout = Layout.Arc(y: 0.2f, rise: 0.9f, width: 9.4f),
                Motion = Motions.Bob,
                Input = Input,
                In = round => round.Number > 1,
            }
        );
        stage.HowToPlay = Line.Empty;
        stage.Rounds[1].Question.Speech.Say(Patter.TapIt);
        stage.Intro.Before.Signal(() => game.AvatarSwitchM(front: false));
        stage.Intro.After.Signal(() => game.AvatarSwitchM(front: true));

        var hunt = stage.Rounds[0];
        var done = stage.GreenButton().AsOption(Input());
        done.Parent = hunt.Group;
        // Has to be offered before the bubbles: the controller takes option 0 for the hand-in and
        // stars the others.
        hunt.Offer(done, new Choice("done", Controls.GreenButton, Line.Empty), isRight: false);
        var items = MarkingBoard.Lay(stage, hunt, Holders.Bubble, new Bounds(new(-4.7f, -2.4f), new(4.7f, 3.4f)));
        done.DimUntil(() => Array.Exists(items, item => item.Thing.Part(OptionPart.Mark).Active));
        foreach (var item in items)
        {
            // As a child of the bubble the halo moves with it. It becomes the option's first
            // target, which the interaction manager hides while the bubble is held.
            var halo = stage.Prop(Halo, item.Thing.Position, size: 2.6f, item.Thing, order: -1);
            var option = hunt.Offer(item.Thing.AsOption(Input()), item.Choice, item.IsRight);
            option.Record.targetObjData = [new() { targetObject = halo }];
            option.Data.overrideFadingSprites = [item.Thing, halo];
        }
        hunt.Turns.AddRange(MarkingBoard.Turns(items, done));
        hunt.Correct.End = game.CorrectAnswerFinished;
        stage.Reunites(round => Holders.Bubble.With(round.Lesson.Right[0].Picture), level: 1.2f, step: 2.1f);
    }

    private static InteractionManager Input() => new Refresh_EE_Game_003InteractionManager();
}
