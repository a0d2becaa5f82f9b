/*
 * Builds a game about feelings in which faces on balloons appear in turn and the happy meter
 * rises. RaisesHappyMeter supplies the controller, and the cues before each question call its
 * FadeInSingleOptions for one option after another. Only the face is faded directly; its balloon
 * follows it through FadesWith.
 */
using Tembra.Games.Challenge.Sets.HappyMeters;

namespace Tembra.Games.Challenge.Game042;

/// <summary>
/// In the tree house, faces appear one by one, the child finds the one for a feeling, and the happy meter rises.
/// </summary>
public sealed class Game042Scene() : ChallengeScene(42, Setting.TreeHouse, new Feelings(level: 2))
{
    protected override Line Story =>
        new("When we know how our friends feel, everybody gets happier!", "¿Cómo se sienten nuestros amigos?");

    protected override void Build(Stage stage)
    {
        var game = stage.RaisesHappyMeter(Game_105_OverrideScript.GameNumber.Game042);
        stage.Options(
            new()
            {
                OnHue = Holders.Balloon,
                Size = new(2.6f, 4.2f),
                Layout = Layout.At(new(-3.7f, -0.4f), new(-1, 0.8f), new(1.7f, -0.4f)),
                Motion = Motions.Bob,
                Children = [OptionPart.Holder],
            }
        );
        stage.Reunites(stage.Found(), level: 0.4f, step: 1.55f, size: 2.35f, middle: -0.9f);
        stage.Rules.optionHasMultipleSprites = false;
        // The face leads and its holder copies the fade, so the two stay together.
        foreach (var face in stage.Rounds[0].Options.Select(option => option.Object))
            face.Part(OptionPart.Holder).Add(new FadesWith { Leader = face.Picture() });
        // The first praises do not sound glad of a sad friend.
        foreach (var round in stage.Rounds)
            round.Correct.Speech.Clear().Say(Patter.Praise(round.Index) + round.Lesson.Explanation);
        // Only rounds whose lesson tells a story get a picture card, and it belongs to that
        // round's group.
        foreach (var round in stage.Rounds)
            if (round.Lesson.Told is { } story)
                stage.Prop(Cards.Picture(story, Hue.Orange), new Vector2(-1, -3), size: 2.2f, round.Group);
        foreach (var round in stage.Rounds)
        foreach (var option in round.Options)
        {
            var balloon = option.Object.Part(OptionPart.Holder);
            // Limits the option's own fading to the face, leaving the balloon to its leader.
            option.Data.overrideFadingSprites = [option.Object];
            round.Prepare(() => (option.Object.Active, balloon.Picture().Alpha) = (true, 1));
            // These steps queue up option by option, so with three faces the question starts 3 ×
            // 0.45 = 1.35 later.
            round
                .Question.Before.Signal(() => game.FadeInSingleOptions(option.Object), nameof(game.FadeInSingleOptions))
                .Sound(Sounds.Pop)
                .Wait(0.45);
        }
    }
}
