/*
 * Stages a game of alphabet order in which three stars show neighbouring entries and a cloud lies
 * over the missing one. Build gives each round its own set of stars, pairing what the lesson shows
 * with three fixed places. The entry that is the gap also gets the cloud and a hidden star with
 * the answer, and these two change places when the gap is filled.
 */
namespace Tembra.Games.Guided.Game352;

/// <summary>At night, a cloud hides one of three stars, and the child finds the letter that belongs on it.</summary>
public sealed class Game352Scene() : GuidedScene(352, Setting.NightSky, new AlphabetOrder(level: 3))
{
    private const float StarSize = 2.7f;
    /// <summary>
    /// Left, middle and right, in the order of the lesson's shown entries. The pairing in Build
    /// ends with the shorter of the two lists, so a fourth entry would get no star.
    /// </summary>
    private static readonly Vector2[] Stars = [new(-3.1f, 1.5f), new(0, 2.4f), new(3.1f, 1.5f)];

    public override Sprite Icon => Pictures.Telescope;
    protected override Line Story => new("A cloud is hiding one of the stars!", "¡Una nube está tapando una estrella!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Key.ReplacesWhatIsAsked = true;
        var game = stage.Controller(new GP_Game_352ChallengeController());
        stage.Options(
            new()
            {
                OnHue = Holders.Gem,
                Size = new(2.5f),
                Layout = Layout.Ground(y: -3.6f),
                Children = OptionStyle.Cards,
            }
        );
        stage.Exhibits(
            stage.Each(round => Holders.Star.With(round.Right.Choice.Picture)),
            new Vector2(0, 1.9f),
            step: 1.9f
        );
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        stage.PointsAtOptionsWith(game.OptionWiggle);
        foreach (var round in stage.Rounds)
        foreach (var (shown, at) in round.Lesson.Shown.Zip(Stars))
        {
            // The gap still gets a star, but a bare one, so that nothing gives the answer away.
            var isGap = shown == Choices.Gap;
            stage
                .Prop(isGap ? Holders.Star : Holders.Star.With(shown), at, StarSize, round.Group)
                .Animated(Motions.Sway);
            if (!isGap)
                continue;

            // At order 2 the cloud lies over the answer's star, which has order 1. Its size of 3.1
            // against the star's 2.7 lets it reach past the star's edge.
            var cloud = stage
                .Prop(Holders.Cloud.With(shown), at, size: 3.1f, round.Group, order: 2)
                .Animated(Motions.Bob);
            var star = stage
                .Prop(Holders.Star.With(round.Right.Choice.Picture), at, StarSize, round.Group, order: 1)
                .Hidden();
            // Both flags change in one step, so the cloud and the answer are not seen together and
            // the place is not left without either.
            round.FillsGap(() => (cloud.Active, star.Active) = (false, true), at: cloud);
            round.Correct.Before.Effect(Fx.Poof, at, 1.5f).Sound(Sounds.Star).Play(star, Motions.Squash);
        }
    }
}
