/*
 * Checks how long an AudioChannel plays and what it tells the audio device. The tests build a
 * small WAV file in memory, step the Loop by hand in place of waiting, and then look at IsPlaying
 * or at the counts kept by Tape.
 */
using System.Buffers.Binary;

namespace Engine.Tests;

public class AudioChannelTests
{
    private readonly Loop _loop = new();
    private readonly AudioChannel _channel = new Node("channel").Add<AudioChannel>();

    [Fact]
    public void A_sound_lasts_its_length_in_real_time_without_any_device()
    {
        // If the sound followed game time, it would be over after a third of a second.
        Time.Scale = 3;
        _channel.Clip = Sound(1);
        _channel.Play();
        Run(0.9f);
        Assert.True(_channel.IsPlaying);
        Run(0.2f);
        Assert.False(_channel.IsPlaying);

        _channel.Pitch = 2;
        _channel.Play();
        Run(0.6f);
        Assert.False(_channel.IsPlaying);
    }

    [Fact]
    public void The_device_hears_of_every_start_and_end()
    {
        var device = new Tape();
        AudioOut.Device = device;
        _channel.Clip = Sound(0.3f);
        _channel.Loop = true;
        _channel.Play();
        var other = new Node("other").Add<AudioChannel>();
        other.PlayOnce(Sound(0.3f));
        other.PlayOnce(Sound(5));
        Run(0.5f);
        // Three sounds started and the short single one ended. The looping one began again without
        // a new start or stop.
        Assert.Equal((3, 1), (device.Started, device.Stopped));

        other.Stop();
        _channel.Node.Destroy();
        Run(0.1f);
        Assert.Equal((3, 3), (device.Started, device.Stopped));
    }

    [Fact]
    public void What_isnt_a_sound_is_refused()
    {
        Assert.Null(AudioClip.Read("text", "RIFF but no sound at all"u8.ToArray()));
        Assert.Null(AudioClip.Read("short", [1, 2, 3]));
    }

    /// <summary>
    /// Fills in just some of the 44 header bytes. Data size divided by bytes per second gives the
    /// length: 8000 / 8000 is one second.
    /// </summary>
    private static AudioClip Sound(float seconds)
    {
        const int perSecond = 8000;
        var file = new byte[44 + (int)(seconds * perSecond)];
        "RIFF"u8.CopyTo(file);
        "WAVEfmt "u8.CopyTo(file.AsSpan(8));
        BinaryPrimitives.WriteInt32LittleEndian(file.AsSpan(16), 16);
        BinaryPrimitives.WriteInt32LittleEndian(file.AsSpan(28), perSecond);
        "data"u8.CopyTo(file.AsSpan(36));
        BinaryPrimitives.WriteInt32LittleEndian(file.AsSpan(40), file.Length - 44);
        return AudioClip.Read("tone", file)!;
    }

    private void Run(float seconds)
    {
        // Rounding keeps a float quotient just under 18 from losing a step.
        for (int i = 0; i < MathF.Round(seconds / 0.05f); i++)
            _loop.Step(0.05);
    }

    private sealed class Tape : IAudioDevice
    {
        public int Started { get; private set; }
        public int Stopped { get; private set; }

        public void Start(Voice voice) => Started++;

        public void Follow(Voice voice)
        {
        }

        public void Stop(Voice voice) => Stopped++;
    }
}
