/*
 * Stages a traffic-light intro and then a choice game in which a chick crosses the street for each
 * solved round. In the intro a tap jumps to the next lamp's script section, from green through
 * yellow to red. The last section turns the light's collider off, shows the walking figure and
 * hands over to the game controller. Box and Post are shared by the light and by an invisible tap
 * area for one later round.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game158;

/// <summary>
/// In the city, the child stops the traffic, and with every safe choice a chick crosses over to its mother.
/// </summary>
public sealed class Game158Scene() : ChallengeScene(158, Setting.City, new Safety(level: 2))
{
    private const float Street = -2.8f;

    private static readonly Vector2 Post = new(-4.5f, -2.5f);

    /// <summary>With the three lamps, from the foot of the post.</summary>
    private static readonly Bounds Box = new(new(-0.7f, 1.3f), new(0.7f, 4.2f));

    // From the lowest lamp up.
    private static readonly (Hue Hue, Line Meaning)[] Lamps =
    [
        (Hue.Green, new("Green means that the cars go.", "Con el verde, los carros avanzan.")),
        (Hue.Yellow, new("Yellow means that the cars slow down.", "Con el amarillo, los carros frenan.")),
        (Hue.Red, new("Red means that the cars stop.", "Con el rojo, los carros se detienen.")),
    ];

    public override Sprite Icon => Pictures.TrafficLight;
    protected override Line Story =>
        new("Help the chicks cross the street safely!", "¡Ayuda a los pollitos a cruzar la calle sin peligro!");

    /// <summary>Nobody would cross the street in a thunderstorm.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Right[0].Value.Equals(Pictures.House);

    protected override void Build(Stage stage)
    {
        stage.Director = new Game158_GameController { gameData = stage.Rules };
        var game = stage.Controller(new Game158_ChallengeController());
        stage.Options(
            new()
            {
                OnHue = FrameShapes.Cloud,
                Layout = Layout.Row(y: 2.2f, width: 8.7f, x: 0.9f),
                Motion = Motions.Bob,
            }
        );
        stage.Prop(Signs.SideStreet, new Vector2(0.3f, Street), order: -8);
        stage
            .Standing(Pictures.Hen, new Vector2(-3.2f, Street + 0.5f), size: 1.6f)
            .Animated(Motions.Breathe)
            .Picture()
            .FlipX = true;
        foreach (var round in stage.Rounds)
        {
            // Spreads the chicks in two staggered rows; index 3 gives (0.9, -0.75). The same
            // offset is used on both sides of the street, so the group arrives in the shape it
            // left in.
            var huddle = new Vector2(0.3f * round.Index, -0.2f - round.Index % 2 * 0.55f);
            // Odd indices stand lower and get order 4 instead of 2, which draws them in front of
            // the upper row.
            var chick = stage.Standing(
                Pictures.Chick,
                new Vector2(4.05f, Street) + huddle,
                size: 0.8f,
                order: 2 + round.Index % 2 * 2
            );
            round
                .Solved.Story.Sound(Sounds.Chirp)
                .Move(chick, new Vector2(-4.85f, Street) + huddle, 2.5)
                .Play(chick, Motions.Hop);
        }

        var light = stage.Prop(TrafficLight(lit: null), Post, order: -2);
        light.Add(BoxCollider.Over(Box));
        Section[] answers = [.. Lamps.Select(lamp => stage.Script.Section($"{lamp.Hue} light"))];
        // The sections must exist by now, because their start times are copied here as the places
        // that the taps jump to.
        var intro = light.Add(
            new Game158_IntroController
            {
                AnswerJumptTime = [.. answers.Select(answer => answer.Start)],
                maxWaitTime = 8,
            }
        );
        intro.AddTurns(stage);
        // Pairs each lamp with the section that asks for it: the intro asks for green, green's
        // section for yellow, yellow's for red. Take drops red's own section, after which nothing
        // is left to ask.
        foreach (var (lamp, asking) in answers.Prepend(stage.Intro).Take(Lamps.Length).Index())
        {
            asking.After.Say(new("Tap the traffic light.", "Toca el semáforo."));
            // The asking section ends by telling the intro controller that the tap has been asked
            // for.
            asking.End = intro.IntroQueAsked;
            answers[lamp]
                .Speech.Sound(Sounds.Click)
                .Signal(() => light.Picture().Sprite = TrafficLight(lamp), "change the light")
                .Say(Lamps[lamp].Meaning);
        }
        var walk = stage.Prop(WalkSign, Post + new Vector2(0, 0.85f), order: -1).Hidden();
        // With its collider off, the light takes no more intro taps and stays red beside the
        // walking figure.
        answers[^1]
            .After.Signal(() => light.Require<Collider>().Enabled = false, "leave the light on red")
            .Show(walk)
            .Play(walk, Motions.PopIn);
        answers[^1].End = game.IntroFinished;

        // Who is asked for a traffic light may tap the one that stands there.
        var asked = stage.Rounds.Single(round => round.Right.Choice.Value.Equals(Pictures.TrafficLight));
        // This object has no picture, only a collider over the lamps that passes a tap on to the
        // right option. It belongs to that round's group, not to the whole stage.
        var lamps = new SceneObject("Lamps", asked.Group) { Position = Post };
        lamps.Add(BoxCollider.Over(Box));
        lamps.Add(new Tappable { Tapped = asked.Right.Object.Require<InteractionManager>().Tap });
        stage.Reunites(round => round.Answer, level: 1.9f, step: 1.9f, size: 1.85f, middle: 0.9f);
    }

    /// <summary>For those on foot, who may go while the cars stand.</summary>
    private static Sprite WalkSign =>
        Drawn.Sprite(
            "green walking figure",
            s =>
            {
                s.Bold(Forms.Box(-27, -36, 54, 72, 10), Ink.Dusk.Light(0.1f), 4);
                s.Flat(Forms.Disc(2, -21, 7), Paints.Mint);
                s.Line("M1-10L-1 6M-1 6L-11 25M-1 6L10 25M1-8L-11 4M1-8L12 3", Paints.Mint, 6);
            }
        );

    /// <summary>
    /// A null lamp leaves the light unlit. The lamp is part of the sprite's name, so that the four
    /// drawings have different names.
    /// </summary>
    private static Sprite TrafficLight(int? lit) =>
        Drawn.Sprite($"traffic light on a post {lit}", s => s.TrafficLight(0, 0, 1.16f, lit));
}
