/*
 * Builds a bracelet puzzle in which two of three stone options fill the last two places of a
 * pattern. SetOut lays out each round and returns its gaps, hidden gems and right options as three
 * arrays in the same order, which the controller uses to fly a tapped option to its gap. Finished
 * paints the same bracelet as a single picture, and Build shows those of the earlier rounds again
 * at the end.
 */
using Tembra.Art.Backdrops.Scenery;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game568;

/// <summary>In the cave, the child finds the two gems that finish the pattern of each bracelet.</summary>
public sealed class Game568Scene() : ChallengeScene(568, Setting.Cave, new GemPatterns(level: 3))
{
    private const float Link = 1.25f;
    private const float GemSize = 1.05f;

    private static readonly Vector2 Middle = new(0, 1.3f);

    /// <summary>By round, the place of the wrong option.</summary>
    private static readonly int[] WrongPlaces = [2, 2, 0, 1, 0];

    /// <summary>
    /// In the same linen as the band's sockets, this disc backs each gem that is set over a gap.
    /// </summary>
    private static readonly Sprite Socket = Composed.Drawn(
        "gem socket",
        130,
        130,
        s => s.Flat(Disc(0, 0, 63), Paints.Linen)
    );

    private static readonly Sprite Band = Composed.Drawn(
        "open bracelet on velvet",
        980,
        240,
        s =>
        {
            s.Bold(Box(-480, -110, 960, 220, 50), Paints.Lilac.Dark(0.55f), 10);
            s.Bold(Tube("M-430 0H430", 20), Paints.Lemon, 3);
            s.Bold((Disc(436, 0, 26) - Disc(436, 0, 14)).Paired, Paints.Lemon, 2);
            // Draws the sockets at 50, 150, 250 and 350 on both sides of the middle: eight in all,
            // 100 apart.
            for (var x = 50; x < 400; x += 100)
            {
                s.Bold(Disc(x, 0, 49).Paired, Paints.Lemon, 3);
                s.Flat(Disc(x, 0, 42).Paired, Paints.Linen);
            }
        }
    );

    public override Sprite Icon => Pictures.Gem;
    protected override Line Story =>
        new("Two gems fell out of this bracelet!", "¡A esta pulsera se le cayeron dos gemas!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        stage.OwnSubjects();
        stage.Prop(Band, Middle, order: -9).HeldUp(stage);
        var game = stage.Controller(
            new Override_Game_568_ChallengeController
            {
                correctAnswerOptionData = stage.Each(round => SetOut(stage, round)),
                host = stage.Cast.Host.Owner,
                avtar = stage.Cast.AvatarFront,
                sparkle = Fx.Sparkle.Create(),
                sparkleSound = Sounds.Sparkle,
            }
        );
        stage.Keyboard = new Override_Game_568_KeyaboardAccessibilityManager();
        stage.HowToPlay = Patter.TapIt;
        // The last round's bracelet is left out, since that round itself is kept on stage. The
        // first two of the others share the upper row and the rest go below.
        var earlier = stage.Each(round => Finished(round.Lesson))[..^1];
        stage.Reunites(earlier[..2], level: -2.65f, step: 4.6f, size: 4.2f);
        stage.Reunites(earlier[2..], level: -3.9f, step: 4.6f, size: 4.2f);
        // Both start invisible, and the signal before the intro fades them in. Without it they
        // would stay unseen.
        game.host.Opacity = game.avtar.Opacity = 0;
        stage.Intro.Before.Signal(() => game.FadeInOutHostAvtar(true), "step out of the dark");
        stage.Every(round => round.Correct.Before).Wait(1);
    }

    /// <summary>A whole bracelet as one picture.</summary>
    private static Sprite Finished(Round lesson)
    {
        // The last two shown pictures only mark the gaps, so the right gems take their places.
        Sprite[] gems = [.. lesson.Shown.SkipLast(2), .. lesson.Right.Select(gem => gem.Picture)];
        var size = Band.PixelSize;
        return Composed.Painted(
            $"bracelet with {string.Join(", ", gems.Select(gem => gem.Name))}",
            size.X,
            size.Y,
            canvas =>
            {
                canvas.DrawFitted(Band, Composed.Around(0, 0, size.X, size.Y));
                // Centres the row on the band with the spacing of its sockets: eight gems run from
                // -350 to 350, one on each socket.
                foreach (var (place, gem) in gems.Index())
                    canvas.DrawFitted(gem, Composed.Around(100 * (place - (gems.Length - 1) / 2f), 0, 74, 74));
            }
        );
    }

    private static CorrectAnswerOptionData SetOut(Stage stage, StagedRound round)
    {
        var lesson = round.Lesson;
        var links = Layout.Row(Middle.Y, Link * lesson.Shown.Count).Places(lesson.Shown.Count, 0);
        // All pictures of the pattern are put on stage, but only the last two props are kept, as
        // the gaps. A picture equal to the last one is drawn smaller than a gem.
        var gaps = lesson
            .Shown.Zip(
                links,
                (picture, at) => stage.Prop(picture, at, picture == lesson.Shown[^1] ? 0.8f : GemSize, round.Group)
            )
            .ToArray()[^2..];
        // The first right gem belongs to the first gap and the second to the next. They lie hidden
        // in place above the gaps until the controller turns them on.
        SceneObject[] gems =
        [
            .. lesson.Right.Zip(
                gaps,
                (gem, gap) =>
                    stage
                        .Prop(
                            Mounting.Compose(Socket, gem.Picture, 1, Vector2.Zero),
                            gap.Position,
                            GemSize,
                            round.Group,
                            order: 2
                        )
                        .Hidden()
            ),
        ];

        List<Choice> choices = [.. lesson.Right];
        // Place 0 puts the wrong stone first, 1 between the two right ones and 2 after them. An
        // entry above 2 would throw, as only two choices are in the list yet.
        choices.Insert(WrongPlaces[round.Index], lesson.Wrong[0]);
        foreach (var (choice, at) in choices.Zip(Layout.Row(-2.5f).Places(choices.Count, 0)))
            round.Offer(
                stage.Prop(Holders.Stone.With(choice.Picture), at, size: 2.9f, round.Group).Unseen().AsOption(),
                choice,
                lesson.Right.Contains(choice)
            );
        // Inserting the wrong choice did not change the order of the right ones, so each index
        // here means the same gem as in gaps and gems. The controller relies on that when it looks
        // up a tapped option.
        SceneObject[] right = [.. round.Options.Where(option => option.IsRight).Select(option => option.Object)];
        var wrong = Move.Tap(round.Options[WrongPlaces[round.Index]].Object);
        // Each right option gets a turn of its own, with the same wrong stone as the mistake to
        // make.
        round.Turns.AddRange(right.Select(option => new Turn(Move.Tap(option), wrong)));
        return new(gaps, gems, right);
    }
}
