/*
 * Stages a pattern game in which flowers are dropped on a gap above a pot, followed by an encore
 * where the child picks a visitor. Build makes the pot, the gap, a hidden close-up of the host and
 * one timeline section per visitor, and hands them to the controller. ChooseAVisitor then wires
 * the encore: it clears the bed, shows the close-up and the visitors, and pauses for a tap.
 * Visitors, EndGameObj and the flight sections are matched by position, so they must keep the same
 * order.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game592;

/// <summary>
/// By the waterfall, the child puts the flower that finishes a pattern in the pot, and at last picks a visitor.
/// </summary>
public sealed class Game592Scene() : ChallengeScene(592, Setting.Waterfall, new Patterns(level: 2))
{
    private const double FlightTime = 1.2;

    private static readonly Vector2 Middle = new(0, -0.55f);
    private static readonly Thing[] Visitors = [Pictures.Butterfly, Pictures.Ladybug];

    /// <summary>On the ears of the host, who stands close by.</summary>
    private static readonly Vector2 Head = new(0, 0.85f);

    private static readonly Sprite Pot = Drawn.Sprite("tall flower pot", s => s.FlowerPot(0, 0, 126, 160));

    public override Sprite Icon => Pictures.Butterfly;
    protected override Character Host => Character.Zuvo;
    protected override Line Story =>
        new("Let's pick flowers that finish a pattern!", "¡Escojamos flores que completen un patrón!");

    protected override void Build(Stage stage)
    {
        // The pot and the gap share this parent, so that the encore can clear both by deactivating
        // one object.
        var bed = new SceneObject("Pot and gap", stage.Play);
        stage.Standing(Pot, new Vector2(0, -3.8f), size: 2, bed, order: 30);
        var gap = stage.DropZone(Middle, Holders.Flower(Hue.White).With(Choices.Gap), size: 2.8f, bed);
        var closeUp = Character.Zuvo.Create(
            new SceneObject("Zuvo up close", stage.Play) { Position = new(0, -3.7f), Scale = new(1.3f) }
        );
        closeUp.Owner.Hidden();
        // One section is made per visitor, in the order of Visitors. Their start times become the
        // controller's EndGameJumpTime.
        var flights = Array.ConvertAll(Visitors, visitor => stage.Script.Section($"{visitor.English} lands"));
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Holders.Flower,
                Layout = Layout.At(new(-4.05f, -3.8f), new(-1.95f, -3.8f), new(1.95f, -3.8f), new(4.05f, -3.8f)) with
                {
                    Anchor = 0,
                },
                Motion = Motions.Sway,
                Input = () => new Game_592_InteractionManager(stage),
                DropOn = [gap],
                LeavesPicture = false,
            }
        );
        var game = stage.Controller(
            new Override_Game_592_ChallengeController
            {
                middleObject = gap,
                middleObjectSprite = gap.Picture().Sprite!,
                zuvoMouths = [stage.Cast.Host.Mouth, closeUp.Mouth],
                EndGameObj =
                [
                    Visitor(stage, Visitors[0], stage.Rounds[0], x: -4),
                    Visitor(stage, Visitors[1], stage.Rounds[^1], x: 4),
                ],
                EndGameJumpTime = Array.ConvertAll(flights, flight => flight.Start),
            }
        );
        stage.Keyboard = new Override_Game_592_keyboardAccessabilityManager();
        var beam = stage.Prop(stage.Furniture.Table(820, 40), new Vector2(0, 1.55f), order: -12).HeldUp(stage);
        stage.FinishesPatterns(stage.Subjects(new() { Area = new(new(-5, 1.6f), new(5, 3.6f)), Beam = beam }));
        ChooseAVisitor(stage, game, [bed, beam], closeUp.Owner, flights);
        // The first and last flowers are left out because they already serve as perches for the
        // two visitors.
        stage.Reunites(
            stage.Rounds.Skip(1).SkipLast(1).Select(round => round.Answer),
            level: -3.7f,
            step: 2,
            size: 2.6f
        );
    }

    /// <summary>Sits on the flower that was picked in a round.</summary>
    private static SceneObject Visitor(Stage stage, Thing picture, StagedRound round, float x)
    {
        // The perch holds the flower and the home, and the home holds the visitor. Hiding the
        // perch hides them all until the encore, which reaches it as the visitor's parent's
        // parent.
        var perch = new SceneObject("Perch", stage.Play).Hidden();
        stage.Standing(round.Answer, new Vector2(x, -3.7f), size: 2.6f, perch);
        // The bounce is put on the home and not on the visitor, so that it does not act on the
        // same object as the flight's moves.
        var home = new SceneObject("Blossom", perch) { Position = new(x, -0.8f) }.Animated(Motions.Bounce);
        var visitor = stage.Prop(picture, home.Position, size: 1.5f, home).Touchable();
        visitor.Picture().SortingLayer = SortingLayer.Foreground;
        visitor.Add(new Game_592_EndGameInteractionManager());
        return visitor;
    }

    private static void ChooseAVisitor(
        Stage stage,
        Override_Game_592_ChallengeController game,
        SceneObject[] bed,
        SceneObject closeUp,
        Section[] flights
    )
    {
        var host = stage.Cast.Host.Owner;
        var encore = stage.InvitesAfterwards(
            new("Who will land on my head? Tap one!", "¿Quién se va a parar en mi cabeza? ¡Toca uno!")
        );
        // The host gives way to the close-up in the same step that clears the pot, and the mouth
        // is changed after the swap. ChangeToNormalMouth undoes this when the ending begins.
        encore
            .Before.Signal(() => game.EndGameStarted = true, "let a visitor be chosen")
            .Signal(() => Array.ForEach(bed, thing => thing.Active = false), "clear the pot away")
            .Hide(host)
            .Show(closeUp)
            .Effect(Fx.Poof, Middle - Vector2.UnitY, scale: 2)
            .Signal(game.ChangeToUIMouth);
        // The encore ends in a pause, so that no flight begins until the child has chosen.
        encore.End = game.PauseTimeline;
        foreach (var (visitor, flight) in game.EndGameObj.Zip(flights))
        {
            encore.Before.Show(visitor.Parent!.Parent!);
            flight
                .Before.Sound(Sounds.Magic)
                .Move(visitor, Head, FlightTime, hop: 1.5f)
                .Wait(FlightTime)
                .Trigger(closeUp, Gestures.Giggle);
            flight.Speech.Say(new Line("That tickles!", "¡Qué cosquillas!"));
            // The visitor's position is read now, while the stage is being built, so this move
            // takes it back to its flower and not to the head.
            flight.After.Wait(0.5).Move(visitor, visitor.Position, FlightTime, hop: 1).Wait(FlightTime);
            // Each flight leads to the ending, so either choice comes out at the same place.
            flight.Then(stage.Ending);
        }
        stage.Ending.Before.Hide(closeUp).Show(host).Signal(game.ChangeToNormalMouth);
        var first = game.EndGameObj[0];
        // The scripted tap goes to the first visitor, and waits until its collider is live and the
        // timeline is paused, since the choice is open just then.
        stage.Key.Ending.Add(
            new Turn(Move.Tap(first))
            {
                When = () => IterationScript.HasLiveCollider(first) && game.timeLineControllerInstance.isTimelinePaused,
            }
        );
    }
}
