/*
 * Stages counting on from a hidden group, with one card shared by the rounds. Before a round the
 * groups are spread, a plus goes between them and the card is laid over the first group. A filled
 * gap or the first correction turns the card over, and that correction also signals the mistake to
 * the controller. The controller then chooses among the section start times gathered here, by
 * whether the answer is right and whether a mistake came before it.
 */
using Tembra.Games.Sets.Chicks;

namespace Tembra.Games.Guided.Game373;

/// <summary>
/// On the farm, some chicks hide behind a number card, and the child counts on from it. A mistake uncovers them.
/// </summary>
public sealed class Game373Scene() : GuidedScene(373, Setting.Farm, new Adding(level: 3, Pictures.Chick))
{
    private static readonly Line LookBehind = new("Let's look behind the card.", "Miremos detrás de la tarjeta.");

    /// <summary>How far each group makes way for the sign between them.</summary>
    private static readonly Vector2 Apart = new(0.45f, 0);

    /// <summary>
    /// Full height but 2% of the width, so shrinking to it and growing back looks like a turn.
    /// </summary>
    private static readonly Vector2 Edgewise = new(0.02f, 1);

    public override Sprite Icon => Pictures.Chick;
    protected override Line Story => new("Some of the chicks are hiding!", "¡Algunos pollitos están escondidos!");

    protected override Round Adapted(Round round, int challenge) => round.FirstGroupHides();

    protected override void Build(Stage stage)
    {
        stage.ChicksComeOut();
        var groups = stage.Subjects(new() { Area = new(new(-5, -0.1f), new(5, 3.5f)), OnLine = true });
        var card = stage.Prop(Cards.Blank(), Vector2.Zero).Hidden();
        // The first round is left out because the controller reads this list at ChallengeId - 2:
        // challenge 2 takes entry 0.
        var straightAway = stage.Rounds.Skip(1).Select(RightAtOnce).ToArray();
        var game = stage.Controller(
            new GP_Game_373ChallengeController { cardObj = card, CorrectNonSfxJump = straightAway }
        );
        stage.Options(
            new()
            {
                On = Holders.Egg,
                Layout = Layout.Ground(y: -3.6f),
                Children = [OptionPart.Picture, OptionPart.Mark],
            }
        );
        stage.Reunites(stage.Found(), level: -1.35f, step: 1.6f, size: 1.35f);
        stage.Intro.After.Signal(game.SwitchToSecondMouthResolver);
        stage.Ending.Before.Signal(game.SwitchToFirstMouthResolver);
        foreach (var round in stage.Rounds)
        {
            var (hidden, seen) = (groups[round.Index][0].Owner, groups[round.Index][1].Owner);
            var plus = stage.Prop(Lettering.Of("+"), Vector2.Zero, size: 1.5f, round.Group);
            // A turn leaves the shared card edgewise, so its scale is reset here along with its
            // place and picture.
            round.Prepare(() =>
            {
                hidden.Parent!.Position -= Apart;
                seen.Parent!.Position += Apart;
                plus.Position = (hidden.Position + seen.Position) / 2;
                (card.Position, card.Scale) = (hidden.Position, Vector2.One);
                card.Picture().Sprite = stage.CardOver(hidden.Picture(), round.Lesson.Quantities[0].Count);
            });
            round.FillsGap(() => TurnOver(card, hidden));
            round.Prompt.Speech.Clear().Say(round.Lesson.Question + round.Lesson.Reminder);
            // The first mistake jumps to the start of first, whose signal sets the controller's
            // flag. A further mistake in that round therefore jumps to later, which keeps its
            // usual speech.
            var (first, later) = (round.Correction(Patter.TryAgain), round.Correction(Patter.TryAgain));
            first
                .Speech.Clear()
                .Say(LookBehind)
                .Signal(() => TurnOver(card, hidden), "turn the card over")
                .Sound(Sounds.PageTurn)
                .Signal(game.IncorretAnswerGiven)
                .Say(round.Lesson.Hint);
            (round.Data.challangeData.challangeAutoCompleteTime, round.Data.challangeData.challengeSpecialAnimTime) = (
                first.Start,
                later.Start
            );
            round.Correct.After.Sound(Sounds.Chirp).IsGlad(hidden).IsGlad(seen).Wait(0.6);
        }
    }

    /// <summary>On its back are the chicks.</summary>
    private static void TurnOver(SceneObject card, SceneObject chicks)
    {
        const double Half = 0.2;
        // After a mistake the card is already gone, so filling the gap does not turn it again.
        if (!card.IsActive)
            return;
        chicks.Scale = Edgewise;
        card.ScaleTo(Edgewise, Half)
            .Then(() =>
            {
                // The card goes at its narrowest, and the chicks then widen in its place; the two
                // halves take 0.4 together.
                card.Active = false;
                chicks.ScaleTo(Vector2.One, Half);
            });
    }

    private static double RightAtOnce(StagedRound round)
    {
        var section = round.Section("right at once");
        section.Speech.Say(LookBehind);
        section.Then(round.Correct);
        return section.Start;
    }
}
