namespace Tembra.Games.Challenge.Game569;

/// <summary>On the coast, the child reads the clock, and at each right time one more dolphin joins the leap.</summary>
public sealed class Game569Scene() : ChallengeScene(569, Setting.Coast, new ReadTheClock(level: 2))
{
    protected override Line Story =>
        new("It is time for the dolphin show!", "¡Es la hora de ver saltar a los delfines!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game_569_ChallengeController());
        var clocks = stage.Subjects(
            new() { IsBare = true, Area = Bounds.Around(new Vector2(0, 2.8f), new Vector2(3.6f)) }
        );
        Array.ForEach(clocks, clock => clock[0].Owner.HeldUp(stage));
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Billboard,
                Layout = Layout.Ground(-3.8f),
            }
        );
        foreach (var round in stage.Rounds)
        {
            // Along the shore, which curves away at both ends.
            var x = round.FromMiddle(step: 2.1f);
            var place = new Vector2(x, 0.02f * x * x);
            var rings = stage.Prop(SeaArt.Ripples(44, 9), place - 0.7f * Vector2.UnitY, order: -16);
            var dolphin = stage.Prop(Pictures.Dolphin, place, size: 1.3f, order: -15);
            // The first one is there already.
            (rings.Active, dolphin.Active) = (round.Index == 0, round.Index == 0);
            round.Solved.Story.Show(rings).Show(dolphin).Effect(Fx.Splash, dolphin).Sound(Sounds.Splash);
            foreach (var show in stage.Rounds.Skip(round.Index))
                show.Correct.Before.Play(dolphin, Motions.Hop);
        }
        stage.Reunites(round => round.Answer, level: -3.8f, step: 2, size: 1.8f);
    }
}
