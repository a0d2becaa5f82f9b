/*
 * Lays out a show in which one hat, one bubble and two buttons serve all rounds, moved by scripted
 * steps and by Game_023AuditChallengeController. In a round the picture rises in the bubble and
 * the buttons fade in; a right answer carries the bubble above its group's button, and after the
 * explanation the thing drops to a place of its own below. Joins writes that path for the
 * demonstration as well as for the rounds, so both draw on the same places. After the rounds the
 * hat opens for a tap that jumps to the last trick.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using InteractionObj = Tembra.Games.Challenge.Game023.Game_023AuditInteractionManager.InteractionObj;

namespace Tembra.Games.Challenge.Game023;

/// <summary>
/// In a magic show, things rise from a hat and the child tells the clothes from the toys. A frog looks on.
/// </summary>
public sealed class Game023Scene() : ChallengeScene(23, Setting.MushroomGlade, Sorting)
{
    private const float ButtonSize = 2.7f;
    private const double JoinTime = 0.7;

    /// <summary>
    /// Static, so that it exists when the constructor hands it to the base. Both[0] is the left,
    /// blue group and Both[1] the right, orange one; buttons, dealing and landing places all rely
    /// on that.
    /// </summary>
    private static readonly TwoGroups Sorting = new(level: 3);
    private static readonly Vector2 Brim = new(0, -0.5f);
    private static readonly Vector2 Raised = new(0, 2);

    private static Sprite Hat => Drawn.Sprite("upturned hat", DrawHat);

    /// <summary>What of the hat is nearer than something that comes out of it.</summary>
    private static Sprite HatsFront =>
        Drawn.Sprite(
            "front of the upturned hat",
            s =>
            {
                // The clip follows the near rim of the opening. DrawHat's dark oval is centred at
                // y -2 with a half-height of 13, so the curve starts at -2 and sinks to 11 in the
                // middle. With the part above cut away, a rabbit drawn behind this layer seems to
                // rise from inside.
                using (s.Within(Curve("M-200-2H-68C-68 6-38 11 0 11C38 11 68 6 68-2H200V200H-200Z")))
                    DrawHat(s);
            }
        );

    private static Sprite Stand =>
        Drawn.Sprite(
            "button stand",
            s =>
            {
                s.Shadow(0, 163, 62);
                s.Bold(Box(-8, 100, 16, 56, 4) + Box(-44, 148, 88, 16, 8), 0xE5A865, 3);
            }
        );

    /// <summary>
    /// The clip's name is also the trigger set when the frog is tapped, so the two must change
    /// together. Position and scale end on the values they start with, which brings the frog back
    /// to its place.
    /// </summary>
    private static AnimationClip ScreenJump =>
        new AnimationClip("ScreenJump", 2.4f)
            .Move("", (0, 0, 0), (0.5f, 0, 3.6f), (0.8f, 0, 3), (1.6f, 0, 2.6f), (2, 0, 2), (2.4f, 0, 0))
            .Scale("", (0, 1), (0.8f, 3), (1.6f, 3), (2.4f, 1));

    public override Sprite Icon => Pictures.TopHat;

    protected override Line Story => new("What will come out of my magic hat?", "¿Qué saldrá de mi sombrero mágico?");

    private static void DrawHat(Sketch s)
    {
        Ink felt = 0x4B3F86;
        s.Bold(Polygon(-70, 0, 70, 0, 78, 130, -78, 130).Rounded(6), felt, 10);
        s.Flat(Box(-76, 28, 152, 26), Paints.Cherry);
        s.Bold(Oval(0, 0, 120, 26), felt.Light(0.15f), 4);
        s.Flat(Oval(0, -2, 68, 13), Ink.Dusk);
    }

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Prop(stage.Furniture.Table(300, 120).WithPivot(0.5f, 0.93f), Brim - Vector2.UnitY * 1.7f, order: -8);
        // StartChallenge sets the trigger HatBounce by name, so the clip has to keep it.
        var hat = stage
            .Prop(Hat, Brim)
            .Animated(
                null,
                new AnimationClip("HatBounce", 0.5f).Stretch(
                    "",
                    (0, 1, 1),
                    (0.15f, 1.15f, 0.8f),
                    (0.32f, 0.92f, 1.15f),
                    (0.5f, 1, 1)
                )
            );
        var frog = stage
            .Standing(Pictures.Frog, new Vector2(0, -3.8f), size: 1.4f, order: 25)
            .Animated(Motions.Breathe, ScreenJump);
        var bubble = stage.Prop(Holders.Bubble, Raised, size: 3.7f, order: 1).Touchable();
        bubble.Add(new CarriedToAnswer(stage) { TakesBelow = true });
        var picture = stage.Prop(Sorting.Both[0].Sign, Raised, size: 2.3f, bubble, order: 2);
        var rabbit = stage.Prop(Pictures.Rabbit.Sprite.WithPivot(0.5f, 0.2f), Brim, size: 1.7f, order: 1).Hidden();
        var front = stage.Prop(HatsFront, Brim, parent: hat, order: 2).Hidden();
        // Opened before the controller is built, because its Start becomes the time that
        // EndGameJump jumps to. Its steps are added further down.
        var finale = stage.Script.Section("last trick");
        Tappable(frog, InteractionObj.Frog);
        var game = stage.Controller(
            new Game_023AuditChallengeController
            {
                frogAnimator = frog.Require<Animator>(),
                frogSound = Sounds.Ribbit,
                hatAnimator = hat.Require<Animator>(),
                middleImage = [picture.Picture(), bubble.Picture()],
                middleSprites = stage.Each(round => round.Lesson.Shown[0].Fitted(2.3f, 2.3f)),
                sparkle = Fx.Sparkle.Create(),
                endGameCollider = Tappable(hat, InteractionObj.EndGame),
                endGameJumpTime = finale.Start,
            }
        );
        // A tap on the hat jumps straight to the last trick, so the collider stays off until the
        // encore switches it on.
        game.endGameCollider.Enabled = false;
        WriteRounds(stage, game, bubble);

        var encore = stage.InvitesAfterwards(
            new Line("Tap the hat for one more trick!", "¡Toca el sombrero para ver un truco más!")
        );
        encore.Before.Signal(() => game.endGameCollider.Enabled = true, "open the hat");
        encore.After.Play(hat, Motions.Wobble).Wait(8);
        // The invitation ends in the same method that a tap on the hat calls, so the trick does
        // not depend on a tap.
        encore.End = game.EndGameJump;
        stage.Key.Ending.Add(new Turn(Move.Tap(hat)) { When = () => game.endGameCollider.Enabled });
        finale
            .Speech.Sound(Sounds.Magic)
            .Effect(Fx.StarBurst, Brim)
            .Show(front)
            .Show(rabbit)
            .Play(rabbit, Motions.PopIn)
            .Wait(1.2);
        finale.Then(stage.Ending);
    }

    private static Collider Tappable(SceneObject thing, InteractionObj kind)
    {
        thing.Touchable().Add(new Game_023AuditInteractionManager { interactionObj = kind });
        return thing.Require<Collider>();
    }

    private static Sprite Button(SortedGroup group) =>
        FrameProps
            .Dish(group == Sorting.Both[0] ? Hue.Blue : Hue.Orange)
            .With(group.Sign)
            .Fitted(ButtonSize, ButtonSize);

    private static void WriteRounds(Stage stage, Game_023AuditChallengeController game, SceneObject bubble)
    {
        SceneObject[] buttons =
        [
            .. Sorting.Both.Select(
                (group, side) =>
                    stage
                        .Prop(Button(group), new Vector2(7.2f * side - 3.6f, -0.4f))
                        .Unseen()
                        .AsOption(new Game_023AuditInteractionManager())
            ),
        ];
        foreach (var button in buttons)
            stage
                .Prop(Stand, button.Position, parent: button, order: -1)
                .Add(new FadesWith { Leader = button.Picture() });
        // False sorts before true, so the choice for Both[0] comes first and goes to the left
        // button, whatever order Mixed gave.
        stage.DealsOnto(
            buttons,
            choice => Button((SortedGroup)choice.Value),
            round => round.Mixed(2).OrderBy(choice => !choice.Value.Equals(Sorting.Both[0]))
        );
        stage
            .Intro.After.Signal(game.FadeInAllOptions)
            .Say(
                new Line(
                    "A shirt is something to wear, so it goes here.",
                    "Una camisa es para vestirse, así que va aquí."
                )
            )
            .Demonstrate(Move.Tap(buttons[0]))
            .Signal(() => game.ButtonClickAnimation(buttons[0]), nameof(game.ButtonClickAnimation))
            .Sound(Sounds.Right);
        // With the same steps passed twice, the thing hops down as soon as the bubble has arrived.
        // It takes place 0 on the left.
        Joins(stage, game, bubble, Sorting.Both[0].Sign, (0, 0), stage.Intro.After, stage.Intro.After);
        stage.Intro.End = game.IntroFinished;
        stage.PointsAtOptionsWith(game.EnlargeButton);
        // The next free place on each side. The left starts at 1 because the demonstration has
        // used 0. Places are handed out while the scene is built, in the order of the rounds.
        int[] joined = [1, 0];
        foreach (var round in stage.Rounds)
        {
            var side = round.Lesson.Right[0].Value.Equals(Sorting.Both[0]) ? 0 : 1;
            Joins(
                stage,
                game,
                bubble,
                round.Lesson.Shown[0],
                (side, joined[side]++),
                round.Solved.Before,
                round.Solved.After
            );
            // The round before left the bubble small and above a button, so it goes back to the
            // brim without size before it rises.
            round.Prepare(() => (bubble.Position, bubble.Scale) = (Brim, Vector2.Zero));
            round
                .Question.Before.Sound(Sounds.Magic)
                .Move(bubble, Raised, 0.5)
                .Scale(bubble, 1, 0.5)
                .Signal(game.FadeInAllOptions)
                .Wait(0.5);
        }
    }

    /// <summary>
    /// The bubble floats to the sign of its group, and later the thing hops down to the others there.
    /// </summary>
    private static void Joins(
        Stage stage,
        Game_023AuditChallengeController game,
        SceneObject bubble,
        Sprite picture,
        (int Side, int Place) group,
        Steps answered,
        Steps explained
    )
    {
        var sign = 7.2f * group.Side - 3.6f;
        var above = new Vector2(sign, 2.45f);
        answered.Sound(Sounds.Whoosh).Move(bubble, above, JoinTime).Scale(bubble, 0.65f, JoinTime).Wait(JoinTime);
        // Three places make a row, and the next row is 0.7 higher. Place 4 gives column 0 and row
        // 1: on the left, x is 0.96 * -3.6 = -3.456 and y is -3.2.
        var (column, row) = (group.Place % 3 - 1, group.Place / 3);
        var size = picture == Pictures.Yoyo.Sprite ? 0.6f : 1.1f;
        var thing = stage
            .Standing(picture, new Vector2(0.96f * sign + 1.1f * column, 0.7f * row - 3.9f), size, order: 20)
            .Hidden();
        // Read now, because the steps first put the thing at the bubble and then need its place on
        // the ground.
        var home = thing.Position;
        explained
            .Signal(() => game.FadeEach(game.middleImage, 0), "burst")
            .Signal(() => thing.Position = above, "leave the bubble")
            .Show(thing)
            .Sound(Sounds.Pop)
            .Move(thing, home, JoinTime, hop: 0.3f)
            .Wait(JoinTime);
    }
}
