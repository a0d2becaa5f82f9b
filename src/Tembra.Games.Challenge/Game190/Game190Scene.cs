/*
 * Sets up a concert on a single bandstand. For each round, Build puts a hidden singer in the
 * middle of the boards, and the right option is dropped onto that singer. When the next round is
 * prepared, the singer moves to a place at the side, which frees the middle. The last round has
 * all of them hop in turn.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Games.Sets.AnimalSizes;
using Tembra.Games.Sets.Choirs;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game190;

/// <summary>
/// On the farm, the child brings whoever makes each sound onto the stage, where the choir stays for a last song.
/// </summary>
public sealed class Game190Scene() : ChallengeScene(190, Setting.Farm, new AnimalSounds(level: 3))
{
    private const float Boards = -0.55f;

    private static readonly Sprite Bandstand = Composed.Drawn(
        "farm stage",
        720,
        340,
        s =>
        {
            s.Bold(Box(-340, -150, 680, 270, 6), 0x3B3470, 0);
            s.Flat(Polygon(-30, -150, 30, -150, 110, 116, -110, 116), Paints.Linen.Alpha(0.22f));
            s.Curtains(0, -142, 690, 262, Paints.Cherry);
            s.Bold(Box(-356, 114, 712, 52, 6), Paints.Timber, 6);
            // The shift lasts to the end of the drawing, so the microphone is drawn around its own
            // middle and must come last.
            using var microphone = s.At(78, 0);
            s.Bold(Tube("M0 112V-6", 9), Paints.Steel, 3);
            s.Bold(Oval(0, 112, 34, 9), Paints.Steel.Dark(0.2f), 3);
            s.Bold(Box(-11, -44, 22, 42, 11), Paints.Steel.Dark(0.35f), 3);
            s.Bold(Disc(0, -46, 17), Paints.Stone, 4);
        }
    );

    protected override Line Story => new("The animals are giving a concert!", "¡Los animales van a dar un concierto!");

    protected override Round Adapted(Round round, int challenge) => this.OffersNewSingers(round, challenge).WithSizes();

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game_190_ChallengeController());
        stage.Rules.timeoutType = TimeoutCategory.AutoComplete;
        stage.HowToPlay = new("Drag the singer onto the stage.", "Lleva al escenario a quien canta.");
        // The drawn floor lies 114 of the drawing's 720 units below its centre. At a width of 9
        // that is about 1.42, so this centre brings the floor level with Boards.
        var bandstand = stage.DropZone(new Vector2(0, Boards + 1.42f), Bandstand, size: 9);
        stage.Options(
            new()
            {
                Count = 4,
                IsBare = true,
                Size = new(1.9f),
                Layout = Layout.Ground(-3.6f),
                DropOn = [bandstand],
                LeavesPicture = false,
            }
        );
        foreach (var round in stage.Rounds)
        {
            var singer = stage
                .Standing(
                    round.Right.Choice.Picture,
                    new Vector2(0, Boards),
                    size: 1.7f * AnimalSize.OfAnswer(round.Right.Choice.Value),
                    order: 2
                )
                .Hidden();
            round.Right.DropsOn([bandstand], bandstand, singer, round.Right.Feedback);
            round.Correct.Before.Play(singer, Motions.Hop).Effect(Fx.Sparkle, singer.Position + Vector2.UnitY);
            // The round's number, used as an index, reaches the next round. The last round has
            // none, so its singer stays in the middle. Places fill from the outside in, left
            // before right: -3.2, 3.2, -1.85, 1.85, -0.5. The division by 2 must stay a whole one,
            // so that each pair shares a distance.
            stage
                .Rounds.ElementAtOrDefault(round.Number)
                ?.Prepare(() =>
                    singer.ArcTo(
                        new Vector2((round.Index % 2 == 0 ? -1 : 1) * (3.2f - round.Index / 2 * 1.35f), Boards),
                        0.6f,
                        0.6
                    )
                );
            // Each pass adds its singer to the last round's section, so they hop there in the
            // order of the rounds, 0.35 seconds apart.
            stage.Rounds[^1].Correct.After.Play(singer, Motions.Hop).Sound(Sounds.Count(round.Number)).Wait(0.35);
        }
    }
}
