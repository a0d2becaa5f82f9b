using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game297;

/// <summary>In a snow globe, a snowman grows with every answer about the seasons, and at the end the child dresses him.</summary>
public sealed class Game297Scene() : ChallengeScene(297, Setting.Playroom, new Seasons(level: 3))
{
    private const float SnapTime = 0.45f;
    private const float Size = 0.74f;
    private static readonly Vector2 Foot = new(0, -0.75f);
    private static readonly Line DressHim = new(
        "Tap each thing to dress the snowman!",
        "¡Toca cada cosa para vestir al muñeco!"
    );

    public override Sprite Icon => Pictures.Snowman;

    protected override Line Story =>
        new("Every answer adds to our snowman!", "¡Cada respuesta hace crecer el muñeco de nieve!");

    private static Sprite Body => Drawn.Sprite("undressed snowman", s => s.Put(Snowmen.Undressed, 0, 0, 1.25f * Size));

    /// <summary>Each thing that he wears, how high on him it sits in units, and its drawing about that point.</summary>
    private static (Thing Name, float Height, Action<Sketch> Draw)[] Outfit =>
        [
            (
                Pictures.Hat,
                4.55f,
                s =>
                {
                    s.Bold(Box(-36, -40, 72, 66, 8) + Box(-56, 20, 112, 14, 7), Paints.Steel, 4);
                    s.Flat(Box(-36, 4, 72, 15), Paints.Lemon);
                }
            ),
            (Pictures.Carrot, 3.6f, s => s.Bold(Polygon(-6, -9, 56, 4, -6, 11).Rounded(3), Paints.Tangerine, 3)),
            (Pictures.Scarf, 2.8f, s => s.Bold(Tube("M-46-26Q0 2 46-26M24-12L34 40", 22), Paints.Cherry, 4)),
            (Pictures.Button, 1.1f, s => s.Bold(Disc(0, -34, 12) + Disc(0, 0, 12) + Disc(0, 34, 12), Paints.Cobalt, 3)),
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
        stage.Prop(Mounting.Resized(Snowmen.Globe, Size), Foot, order: -14);
        var snowman = stage.Prop(Body, Foot, order: -8);
        stage.Grows(snowman, Sounds.Rustle);
        WriteFinale(stage, snowman);
    }

    private static void WriteFinale(Stage stage, SceneObject snowman)
    {
        var things = new SceneObject("The snowman's things", stage.Play);
        var (opening, reminder) = (stage.Finale(things, DressHim), stage.Script.Section("finale reminder"));
        var outfit = Outfit;
        var places = Layout.Row(y: -2.8f, width: 9).Places(outfit.Length, 0);
        var sections = Array.ConvertAll(outfit, item => stage.Script.Section($"finale {item.Name}"));
        var (pressed, pieces) = (new SceneObject[outfit.Length], new SceneObject[outfit.Length]);
        foreach (var (index, (name, height, draw)) in outfit.Index())
        {
            var look = Composed.Drawn($"snowman's {name}", 128, 128, draw);
            pressed[index] = stage.Prop(Holders.Bubble.With(look), places[index], size: 2, things).Touchable();
            var input = pressed[index].Add(new Game_297_End_Game_Interaction { optionId = index });
            stage.Key.Ending.Add(new Turn(Move.Tap(input.Owner)) { When = () => input.IsOpen && things.Opacity == 1 });
            pieces[index] = Piece(stage, look, Foot + Vector2.UnitY * height * Size, pressed[index]);
            sections[index].Speech.Say(Wording.Named(name)).Play(snowman, Motions.Squash).Wait(0.3);
        }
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
        opening.Before.Signal(() => snowman.ScaleTo(1, SnapTime), "full size");
        reminder.Speech.Say(DressHim);
        foreach (var section in (Section[])[opening, reminder, .. sections])
        {
            section.Before.Signal(finale.UpdateEndGameTime);
            section.End = finale.PauseAndCheckForStarSeq;
        }
    }

    /// <summary>A hidden piece under a parent that, once animated, brings it from its bubble.</summary>
    private static SceneObject Piece(Stage stage, Sprite look, Vector2 worn, SceneObject bubble)
    {
        var from = bubble.Position - worn;
        var snap = new AnimationClip("snap on", SnapTime, ClipEnd.Hold)
            .Move("", (0, from.X, from.Y), (SnapTime, 0, 0))
            .Cue(0.01f, _ => bubble.Active = false);
        var carrier = new SceneObject("Carrier", stage.Play) { Position = worn };
        carrier.Add(new Animator { States = new(snap), Enabled = false });
        return stage.Prop(Mounting.Resized(look, Size), worn, parent: carrier).Hidden();
    }
}
