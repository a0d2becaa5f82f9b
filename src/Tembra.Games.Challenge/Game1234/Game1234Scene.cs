/*
 * Draws a closed figure in the sky, one side for each right answer, while a single sign below its
 * post shows the number to match. The sign's picture is swapped as each round is prepared and once
 * more at the ending. StarTwinkle gets the sign and the loose stars, and decides when the sign
 * sways and how bright the stars are. The sides come from Ray, which takes its two corners by the
 * round's index.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game1234;

/// <summary>
/// At night, the owl's sign shows a number, and each right answer joins two more stars of a picture in the sky.
/// </summary>
public sealed class Game1234Scene() : ChallengeScene(1234, Setting.NightSky, new MatchTheNumeral(level: 3))
{
    /// <summary>
    /// The top of the post and the sign's pivot share this point, so moving it moves both, and the
    /// owl too.
    /// </summary>
    private static readonly Vector2 Hook = new(-2.9f, 2.4f);

    /// <summary>A little house, drawn without lifting the pen.</summary>
    private static readonly Vector2[] Constellation =
    [
        new(0.9f, 0.9f),
        new(0.9f, 2.8f),
        new(2.5f, 4.1f),
        new(4.1f, 2.8f),
        new(4.1f, 0.9f),
    ];

    private static readonly Sprite Post = Drawn.Sprite(
        "post of the owl's sign",
        s =>
        {
            s.Shadow(-150, 300, 40);
            s.Bold(Forms.Box(-160, -24, 22, 324, 6) + Forms.Box(-176, -10, 300, 20, 6), new Ink(Palette.Brown), 4);
        }
    );

    private static readonly Holder Sign = new(
        "hanging wooden sign",
        200,
        190,
        Composed.Around(0, 22, 140, 104),
        s =>
        {
            s.Line("M-56-46L0-94L56-46", Ink.White, 4);
            s.Bold(Forms.Box(-96, -48, 192, 140, 14), new Ink(Palette.Wood).Light(0.45f), 6);
        }
    );

    public override Sprite Icon => Pictures.Owl;

    protected override Line Story =>
        new("The owl is drawing a picture with the stars!", "¡El búho está haciendo un dibujo con las estrellas!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Options(new() { Layout = Layout.Ground(y: -3.7f), Size = new(3.2f, 2.2f) });
        stage.Prop(Post, Hook, order: -8);
        var owl = stage.Prop(Pictures.Owl, Hook + new Vector2(0.7f, 0.8f), size: 1.5f);
        var sign = stage.Prop(Hanging(Sign), Hook, order: -7).Animated(Motions.Sway);
        // The sway starts switched off. StarTwinkle turns it on when a question is asked and off
        // again at an answer.
        sign.Require<Animator>().Enabled = false;
        stage.Controller(
            new StarTwinkle
            {
                woodenSign = sign,
                star = [.. Constellation.Select(place => stage.Prop(Pictures.Star, place, size: 0.6f, order: 1))],
            }
        );
        // It tells what the stars have become.
        var house = Hanging(Sign.With(Pictures.House));
        // The house picture is in no round's lesson, so it is announced here before the ending
        // puts it on the sign.
        stage.WillShow(house);
        stage.Ending.Before.Signal(() => sign.Picture().Sprite = house, "name the picture");
        foreach (var round in stage.Rounds)
        {
            var face = Hanging(Sign.With(round.Lesson.Shown[0]));
            round.Prepare(() => sign.Picture().Sprite = face);
            round.Correct.Before.Sound(Sounds.Hoot).Play(owl, Motions.Hop);
        }
        stage.Earns(round => Ray(stage, round.Index), Sounds.Magic);
        // The dots lie before their numbers.
        stage.Reunites(
            Mounting.All(stage.Each(round => round.Lesson.Shown[0]), _ => Holders.Sign()).Select(sign => sign.Whole),
            level: -2.6f,
            step: 2.05f,
            size: 1.35f,
            middle: 0.15f
        );
        stage.Reunites(round => round.Answer, level: -4, step: 2.05f, size: 1.85f, middle: 0.15f);
    }

    /// <summary>
    /// The pivot is at the middle of the top edge, so the sign hangs from the hook and sways about
    /// it.
    /// </summary>
    private static Sprite Hanging(Sprite sign) => sign.WithPivot(0.5f, 1);

    private static SceneObject Ray(Stage stage, int index)
    {
        // The remainder closes the figure: index 4 leads from (4.1, 0.9) back to corner 0 at (0.9,
        // 0.9). The start has no such wrap, so the index must stay within 0 to 4. The sketch's y
        // axis points down, hence the minus: the side from corner 1 rises by 1.3 units and is
        // drawn to a negative y.
        var way = Screen.PixelsPerUnit * (Constellation[(index + 1) % Constellation.Length] - Constellation[index]);
        var ray = stage.Prop(
            Drawn.Sprite(
                $"ray {index} of the star house",
                s => s.Line($"M0 0L{(int)way.X} {(int)-way.Y}", new Ink(Palette.Yellow), 6)
            ),
            Constellation[index]
        );
        // Once it belongs to the picture, it twinkles no more.
        stage.Prop(Pictures.Star, Constellation[index], size: 0.75f, ray, order: 2);
        return ray;
    }
}
