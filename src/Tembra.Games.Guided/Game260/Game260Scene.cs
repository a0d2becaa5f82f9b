/*
 * Stages a counting game: dots show in a lantern, and the chosen number replaces an unlit star.
 * The unlit stars also go to the controller, which sparkles at the one of the current round. Gold
 * stars earned on the way spread out in the ending, above the dots and numbers of the rounds.
 */
namespace Tembra.Games.Guided.Game260;

/// <summary>
/// Under the night sky, the child sees at a glance how many dots there are, and the answer lights a star.
/// </summary>
public sealed class Game260Scene() : GuidedScene(260, Setting.NightSky, new QuickLook(level: 1))
{
    private const float StarSize = 2.6f;
    private const double SpreadTime = 1;

    private static readonly Vector2 LanternPlace = new(-1.6f, 2);
    private static readonly Vector2 StarPlace = new(2, 2);

    protected override Line Story => new("Let's light up the stars!", "¡Hay que encender las estrellas!");

    /// <summary>There are only four numbers. Three comes twice, and not the one that has been shown.</summary>
    protected override bool Suits(Round round, int challenge) =>
        challenge < RoundCount || round.Right[0].Value.Equals(3);

    protected override void Build(Stage stage)
    {
        stage.Prop(Lights.HungLantern(1), LanternPlace, order: -12);
        // Centred on the lantern, so the dots appear inside it; moving LanternPlace moves both.
        stage.Subjects(new() { Area = Bounds.Around(LanternPlace, new Vector2(2.1f)), IsBare = true });
        var marks = stage.Each(round => stage.Prop(Lights.UnlitStar, StarPlace, StarSize, round.Group));
        stage.Controller(new GP_Game_260_ChallengeController { questionMark = marks });
        stage.Options(new() { On = Holders.Stone, Layout = Layout.Ground(y: -3.2f) });

        foreach (var round in stage.Rounds)
        {
            // Waits hidden at the same place and size as the unlit star, so that FillsGap can
            // exchange the two without a jump.
            var answer = stage
                .Prop(Holders.Star.With(round.Right.Choice.Picture), StarPlace, StarSize, round.Group, order: -1)
                .Hidden();
            round.FillsGap(() => (answer.Active, marks[round.Index].Active) = (true, false), at: answer);
        }
        // The dots stand behind their numbers.
        StagedRound[] seen = [.. stage.Rounds.DistinctBy(round => round.Right.Choice.Value)];
        // Both rows use the same rounds and the same step, which keeps each number below its dots.
        // The repeated three is in seen once, so it gets one column.
        stage.Reunites(seen.Select(round => round.Lesson.Shown[0]), level: -1.85f, step: 2.2f, size: 1.4f);
        stage.Reunites(seen.Select(round => round.Answer), level: -3.7f, step: 2.2f, size: 2.1f);
        stage.KeepsWhatFollows();
        // Earned stars sit in a small row at the upper right, alternating between heights 4.4 and
        // 4.1.
        var stars = stage.Earns(
            round =>
                stage.Prop(
                    Controls.GoldStar,
                    new Vector2(stage.InRow(round, 0.85f) + 3.9f, 4.4f - 0.3f * (round.Index % 2)),
                    size: 0.8f
                ),
            Sounds.Star
        );
        // Zip relies on the stars coming in round order. The row widens from a step of 0.85 to 2,
        // with heights of 1.5 and 2.5 in turn.
        foreach (var (round, star) in stage.Rounds.Zip(stars))
            stage
                .Ending.Before.Move(star, new Vector2(stage.InRow(round, 2), 1.5f + round.Index % 2), SpreadTime)
                .Scale(star, 2.2f, SpreadTime);
    }
}
