/*
 * Runs a quiz in which a cake grows with the answers, followed by a finale in which four bubbles
 * are pressed to decorate it. Build sets up the quiz, and WriteFinale makes the bubbles, the
 * hidden pieces and one script section for each. A press goes from the interaction to the end
 * controller, which reveals the piece and jumps to its section. The end of that section calls the
 * controller again, which pauses, or goes on to the ending once all pieces are placed. If no press
 * comes for six seconds, the controller places a piece itself and plays the reminder.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game297;

/// <summary>A cake grows with every answer about the seasons, and at the end the child decorates it.</summary>
public sealed class Game297Scene() : ChallengeScene(297, Setting.Playroom, new Seasons(level: 3))
{
    private const float SnapTime = 0.45f;
    /// <summary>
    /// The table and the cake stand here, and the heights of the decorations are measured from it:
    /// the candle at 3.75 lands at y 3.
    /// </summary>
    private static readonly Vector2 Foot = new(0, -0.75f);
    private static readonly Line DecorateIt = new(
        "Tap each thing to decorate the cake!",
        "¡Toca cada cosa para decorar el pastel!"
    );

    public override Sprite Icon => Pictures.Cake;

    protected override Line Story =>
        new("Every answer makes our cake taller!", "¡Cada respuesta hace más alto nuestro pastel!");

    private static Sprite Tiers => Drawn.Sprite("plain cake", s => Array.ForEach([0, 1, 2], tier => s.Tier(tier)));

    /// <summary>Each thing that decorates it, how high it sits in units, and its size.</summary>
    private static (Thing Thing, float Height, float Size)[] Decorations =>
        [
            (Pictures.Candle, 3.75f, 1),
            (Pictures.Star, 2.5f, 0.6f),
            (Pictures.Heart, 1.42f, 0.65f),
            (Pictures.Strawberry, 0.38f, 0.65f),
        ];

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game_297_ChallengeController { sparkle = Fx.Sparkle.Create() });
        stage.Options(
            new()
            {
                OnHue = Holders.Block,
                Size = new(2.2f),
                Layout = Layout.Ground(y: -3.85f),
            }
        );
        stage.Reunites(round => round.Answer, level: -3.7f, step: 1.65f, size: 1.5f);
        stage.Prop(TieredCake.Table, Foot, order: -14);
        var cake = stage.Prop(Tiers, Foot, order: -8);
        stage.Grows(cake, Sounds.Rustle);
        WriteFinale(stage, cake);
    }

    /// <summary>
    /// The arrays for bubbles, pieces and sections share one index, which is also the optionId, so
    /// their order must stay the same.
    /// </summary>
    private static void WriteFinale(Stage stage, SceneObject cake)
    {
        var things = new SceneObject("The decorations", stage.Play);
        var (opening, reminder) = (stage.Finale(things, DecorateIt), stage.Script.Section("finale reminder"));
        var decorations = Decorations;
        var places = Layout.Row(y: -2.8f, width: 9).Places(decorations.Length, 0);
        var sections = Array.ConvertAll(decorations, item => stage.Script.Section($"finale {item.Thing}"));
        var (pressed, pieces) = (new SceneObject[decorations.Length], new SceneObject[decorations.Length]);
        foreach (var (index, (thing, height, size)) in decorations.Index())
        {
            pressed[index] = stage.Prop(Holders.Bubble.With(thing), places[index], size: 2, things).Touchable();
            var input = pressed[index].Add(new Game_297_End_Game_Interaction { optionId = index });
            // The answer key may tap a bubble only when it accepts a press and the decorations
            // have fully faded in.
            stage.Key.Ending.Add(new Turn(Move.Tap(input.Owner)) { When = () => input.IsOpen && things.Opacity == 1 });
            pieces[index] = Piece(stage, thing, size, Foot + Vector2.UnitY * height, pressed[index]);
            sections[index].Speech.Say(Wording.Named(thing)).Play(cake, Motions.Squash).Wait(0.3);
        }
        // The controller jumps by time, so it is given the start of each section, not the section.
        var finale = things.Add(
            new Game_297_End_Game_Controller
            {
                endGameObj = pieces,
                interactiveObj = pressed,
                interactionTime = Array.ConvertAll(sections, section => section.Start),
                starSeqTime = stage.Ending.Start,
                promptRepeatTime = reminder.Start,
                objSnapClip = Sounds.Snap,
                shouldRepeatPromptafterAns = true,
            }
        );
        // The heights of the decorations fit the cake at scale 1, so it is brought there whatever
        // size the quiz left it.
        opening.Before.Scale(cake, 1, SnapTime);
        reminder.Speech.Say(DecorateIt);
        // The signal restarts the idle clock as a section begins. The End hook opens the bubbles
        // to presses again, and without it blockInput would stay set after the first press.
        foreach (var section in (Section[])[opening, reminder, .. sections])
        {
            section.Before.Signal(finale.UpdateEndGameTime);
            section.End = finale.PauseAndCheckForStarSeq;
        }
    }

    /// <summary>A hidden piece under a parent that, once animated, brings it from its bubble.</summary>
    private static SceneObject Piece(Stage stage, Sprite look, float size, Vector2 place, SceneObject bubble)
    {
        // The clip moves relative to the final place. A bubble at (-3, -2.8) and a place at (0, 3)
        // give a start of (-3, -5.8) and an end of (0, 0).
        var from = bubble.Position - place;
        var snap = new AnimationClip("snap on", SnapTime, ClipEnd.Hold)
            .Move("", (0, from.X, from.Y), (SnapTime, 0, 0))
            .Cue(0.01f, _ => bubble.Active = false);
        var carrier = new SceneObject("Carrier", stage.Play) { Position = place };
        // The controller switches on this animator through the piece's parent, so the piece must
        // stay directly under the carrier. It also finds the next one to place by looking for a
        // piece that is not active.
        carrier.Add(new Animator { States = new(snap), Enabled = false });
        return stage.Prop(look, place, size, carrier).Hidden();
    }
}
