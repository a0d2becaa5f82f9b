/*
 * Stages a reading game on one row of three signs that is used again in every round. Build creates
 * the signs once and deals each round's words onto them, then ties the controller's dimming to the
 * end of each right answer. The bus and its driver are added last and travel along the road.
 */
namespace Tembra.Games.Challenge.Game198;

/// <summary>
/// On the avenue, the child reads the signs as they light up, and each one takes the bus a stop further.
/// </summary>
public sealed class Game198Scene() : ChallengeScene(198, Setting.Avenue, new SightWords(level: 4))
{
    private const float SignSize = 2.95f;
    private static readonly float Road = Setting.Avenue.Place.Lanes[^1].Min.Y + 0.35f;

    public override Sprite Icon => Pictures.Bus;

    protected override Line Story =>
        new(
            "The bus driver needs help reading the signs!",
            "¡La conductora del autobús necesita ayuda para leer los letreros!"
        );

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Game198_ChallengeConOverrideScript());
        (stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds, stage.Effects.fadeValue) = (false, 0.5f);
        SceneObject[] signs =
        [
            .. Layout
                .Row(y: 2.33f, width: 10.8f)
                .Places(3, 0)
                .Select(at => stage.Prop(FrameProps.Billboard(Hue.Blue), at, SignSize).AsOption()),
        ];
        // Round and place are added, so neighbouring signs differ in number, and each place moves
        // on by one from round to round.
        stage.DealsOnto(
            signs,
            (round, word, place) =>
                FrameProps.Billboard(Hue.At(round.Index + place)).With(word.Picture).Fitted(SignSize, SignSize)
        );
        // The controller's RevealOptions does nothing in the first challenge, so the first
        // pictures are put on here.
        foreach (var sign in stage.Rounds[0].Options)
            sign.Object.Picture().Sprite = sign.Data.optionSprite;

        foreach (var round in stage.Rounds)
        {
            round.Correct.Before.Effect(Fx.Sparkle, round.Right.Object).Play(round.Right.Object, Motions.Pulse);
            // Dims the options of the following challenge, after the praise.
            round.Correct.After.Signal(game.Fade50PerAllOptions);
        }
        stage.Reunites(round => round.Answer, level: 0.9f, step: 2.15f, size: 2.05f);
        var bus = stage.Standing(Pictures.Bus, new Vector2(3.4f, Road), size: 3.8f);
        // The bus is the parent, so the driver rides along.
        stage.Prop(Actor.Woman.Bust, bus.Position + new Vector2(-1.08f, 1.5f), size: 0.72f, bus, order: 1);
        stage.Travels(bus, new Vector2(-3, Road), Sounds.Horn);
    }
}
