/*
 * Draws a notice board, two cards and a thumbs-up badge, and plays a two-way choice with them. The
 * board, the cards and the final exhibit share the height in Places, so they move together. A
 * badge is built hidden for each round beside its right card and is switched on when the round's
 * gap is filled. Medals are earned below, one for each round.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game558;

/// <summary>
/// At the campsite, the child gives a thumbs-up to what keeps us safe, and earns a camper's medal each time.
/// </summary>
public sealed class Game558Scene() : GuidedScene(558, Setting.Campsite, new Safety(level: 1))
{
    private const float Side = 3;
    /// <summary>
    /// Cards of side 3 at these centres leave 4.8 - 3 = 1.8 free between them.
    /// </summary>
    private static readonly Vector2[] Places = [new(-2.4f, 1.5f), new(2.4f, 1.5f)];

    private static readonly Sprite NoticeBoard = Drawn.Sprite(
        "camp notice board",
        s =>
        {
            // The shadows lie under the posts: a post runs from x = 290 to 316, so its middle is
            // 303, and from y = -100 down to -100 + 480 = 380.
            s.Shadow(-303, 380, 44);
            s.Shadow(303, 380, 44);
            s.Bold(Box(290, -100, 26, 480, 6).Paired, Paints.Bark, 5);
            s.Bold(Box(-360, -156, 720, 312, 18) + Box(-330, 196, 660, 20, 8), Paints.Timber, 7);
        }
    );

    /// <summary>On a badge, so that it is no second hand of the answer.</summary>
    private static readonly Sprite ThumbsUp = new Holder(
        "badge of the camp",
        128,
        128,
        Composed.Around(0, 0, 84, 84),
        s => s.Bold(Disc(0, 0, 60), Paints.Lemon, 4)
    ).With(Pictures.Thumb);

    /// <summary>As thin as paper, with a coloured edge.</summary>
    private static Holder Card(Hue hue) =>
        new(
            $"{hue} card of the camp",
            280,
            280,
            Composed.Around(0, 0, 184, 184),
            s =>
            {
                // Three squares nest about the centre. The coloured one is 264 wide and the linen
                // 224, which leaves a rim of 20; the picture area of 184 keeps 20 more inside the
                // linen. The 280 canvas leaves 8 around it all for the white edge.
                var card = Box(-132, -132, 264, 264, 42);
                s.Edge(card, Ink.White, 6);
                s.Flat(card, new Ink(hue.Color));
                s.Flat(Box(-112, -112, 224, 224, 30), Paints.Linen.Light(0.6f));
            }
        )
        {
            IsFlat = true,
        };

    protected override Line Story => new("Good campers stay safe!", "¡Los buenos campistas se cuidan!");

    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        stage.Prop(NoticeBoard, new Vector2(0, Places[0].Y), order: -12);
        var game = stage.Controller(new Override_GP_Game_558_ChallengeController());
        stage.FramedOptions(
            game,
            Card,
            new()
            {
                Count = 2,
                Size = new(Side),
                Layout = Layout.At(Places),
            }
        );
        foreach (var round in stage.Rounds)
        {
            // The badge goes to the card's lower inner corner, on whichever side the answer is: a
            // home of (2.4, 1.5) gives (0.96, 0.4), and (-2.4, 1.5) gives (-0.96, 0.4). Order 30
            // puts it in front.
            var thumb = stage
                .Prop(
                    ThumbsUp,
                    round.Right.Home * new Vector2(0.4f, 1) - 1.1f * Vector2.UnitY,
                    size: 1.6f,
                    round.Group,
                    order: 30
                )
                .Animated(Motions.Bob)
                .Hidden();
            round.FillsGap(() => thumb.Active = true);
        }
        stage.PointsOutAfterHint(game.Wiggle);
        stage.Exhibits(stage.Each(round => round.Answer), new Vector2(0, Places[0].Y), step: 2.1f);
        // Their ribbons go round the bar of the notice board.
        stage.Earns(
            round => stage.Prop(Pictures.Medal, new Vector2(1.7f * round.Index - 2.55f, -1.8f), size: 1.4f, order: -11),
            Sounds.Coin
        );
    }
}
