/*
 * Plays a level in the mode that writes its launches to a file, then reads the file as a list and
 * also as the record of a second battle. The folder is static: it is set before the battle and
 * cleared even after a failure, so later tests don't find a deleted one.
 */
namespace Client.Tests;

public class DesignerTests
{
    [Fact]
    public void A_level_fought_for_its_record_leaves_every_launch_in_a_file_that_repeats_it()
    {
        string folder = NMakeDreamState.Folder = Directory.CreateTempSubdirectory("records").FullName;
        try
        {
            var record = Battles.Level(300101);
            record.gameType = EGameType.EGT_MakeDream;
            var battle = new Battles(record);
            battle.Field.AutoBattle = false;
            battle.RunUntil(static () => NGlobal.MPhase.ActiveActor is { CurState: EActorState.EAS_Idle });
            // Refused as too short, so it must leave no line: Dir_0 has to be the next launch.
            Assert.False(NGlobal.MPhase.Attack(new(0, 1)));
            Assert.True(NGlobal.MPhase.Attack(new(20, 60)));
            battle.Field.AutoBattle = true;
            battle.RunToEnd(0.1);

            var video = new NVideoInfoList();
            string text = File.ReadAllText(Path.Combine(folder, "DreamVideoInfos.bytes"));
            video.Load(text);
            Assert.Equal(new(20, 60), video["Dir_0"]!.Dir);
            Assert.Equal(battle.Turns.Count, video.ElementList.Count(static line => line.ElementName.StartsWith("Dir_", StringComparison.Ordinal)));

            // The record can be used again because the first battle is over.
            record.gameType = EGameType.EGT_PVEVideo;
            record.Replay = new(text);
            var shown = new Battles(record);
            shown.RunToEnd(0.1);
            Assert.Equal(battle.Fingerprints, shown.Fingerprints);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
            NMakeDreamState.Folder = null!;
        }
    }
}
